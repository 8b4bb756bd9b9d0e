/*
 * Reads and saves the skill charges of one party in one division. The stored list of entries
 * becomes a flat record of type to count, which is the shape the form edits. A save obtains the
 * latest stored counts, lays the form's edits over them, sends the result and then invalidates the
 * cached division and party.
 */
import { queryOptions, skipToken } from '@tanstack/react-query'
import type { ClanSkillType } from '@tarnwick/common'
import { clanEventDivisionsApi } from '@/api/clanEventDivisions'
import { queryKeys } from '@/api/queryKeys'
import { readLatest } from '@/api/readLatest'
import type { DivisionPartySkillCounts, SkillCountsInput } from '@/api/records/event'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'

/** The charges that a party brings to a division. */
export const skillCountsQuery = (divisionId: number, partyId: number | undefined) =>
  queryOptions({
    queryKey: queryKeys.clanEventDivisions.party(divisionId, partyId),
    queryFn:
      partyId === undefined ? skipToken : () => clanEventDivisionsApi.getParty({ params: { id: divisionId, partyId } }),
  })

/**
 * Gives each requested type a number, with 0 for one that is not stored: types A and B with only A
 * stored as 3 give A 3 and B 0. Stored types that were not requested are dropped.
 */
export const toSkillCounts = (
  stored: DivisionPartySkillCounts | undefined,
  types: readonly ClanSkillType[],
): SkillCountsInput =>
  Object.fromEntries(types.map((type) => [type, stored?.skills?.find((entry) => entry.type === type)?.count ?? 0]))

interface SkillCountsSave extends Pick<FormSave<SkillCountsInput>, 'over'> {
  divisionId: number
  partyId: number
  counts: DivisionPartySkillCounts
  types: readonly ClanSkillType[]
}

export function useSaveSkillCounts() {
  return useMutationWithToast({
    async mutationFn({ divisionId, partyId, counts, types, over }: SkillCountsSave) {
      // The request carries a count for each of the types, edited or not, so building it from the
      // counts on display could undo a change made elsewhere meanwhile.
      const latest = over(toSkillCounts(await readLatest(counts, skillCountsQuery(divisionId, partyId)), types))
      return clanEventDivisionsApi.updateParty({
        params: { id: divisionId, partyId },
        body: Object.fromEntries(types.map((type) => [type, Math.round(latest[type] ?? 0)])),
      })
    },
    invalidates: ({ divisionId, partyId }) => [
      queryKeys.clanEventDivisions.detail(divisionId),
      queryKeys.clanEventDivisions.party(divisionId, partyId),
    ],
    success: 'division.skills_updated',
    failure: 'division.skills_update_error',
  })
}
