import { queryOptions, useQueryClient } from '@tanstack/react-query'
import { type DivisionTier, ErrorCode } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { clanEventDivisionsApi } from '@/api/clanEventDivisions'
import { type ErrorKeyTable, serverErrorCode } from '@/api/errors'
import { invalidateKeys } from '@/api/invalidation'
import { eventQuery } from '@/api/queries/events'
import { queryKeys } from '@/api/queryKeys'
import type { ClanEvent, ClanEventDivision } from '@/api/records/event'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { rebase } from '@/utils/records'

/** What the division form is open for. */
export type DivisionChange =
  | { kind: 'create'; tier: DivisionTier; division?: undefined }
  | { kind: 'update' | 'add_parties'; tier?: undefined; division: ClanEventDivision }

const ADD_PARTIES_ERROR_KEYS: ErrorKeyTable = {
  [ErrorCode.CLAN_EVENT_PERIOD_PUBLISHED]: 'event_detail.division_modal.add_parties_period_published',
  [ErrorCode.PARTY_ALREADY_IN_EVENT]: 'event_detail.division_modal.add_parties_already_in_event',
}

/** The parties that no division of the event holds, not counting the division being edited. */
export const availablePartiesQuery = (eventId: string, divisionId: number | undefined) =>
  queryOptions({
    queryKey: queryKeys.clanEventDivisions.availableParties(eventId, divisionId),
    queryFn: () =>
      divisionId === undefined
        ? clanEventDivisionsApi.getAvailableParties({ params: { id: eventId } })
        : clanEventDivisionsApi.getAvailablePartiesForDivision({
            params: { id: eventId },
            query: { divisionId: String(divisionId) },
          }),
  })

export function useSaveDivision(eventId: string) {
  const client = useQueryClient()

  /** The choice replaces all of the division's parties, so what somebody else has changed since goes into it. */
  async function withChangesOfOthers(division: ClanEventDivision, partyIds: number[]) {
    const query = eventQuery(eventId)
    const partiesIn = (event: ClanEvent | undefined) =>
      event?.divisions?.find(({ id }) => id === division.id)?.parties?.map(({ partyId }) => partyId) ?? []
    const shown = partiesIn(client.getQueryData(query.queryKey))
    return rebase(shown, partyIds, partiesIn(await client.fetchQuery({ ...query, staleTime: 0 })))
  }

  return useMutationWithToast({
    mutationFn: async ({ partyIds, ...change }: DivisionChange & { partyIds: number[] }) => {
      if (change.kind === 'create') {
        return clanEventDivisionsApi.create({
          body: { clanEventId: Number(eventId), ccLeaderId: null, division: change.tier, partyIds },
        })
      }
      const params = { id: change.division.id }
      if (change.kind === 'add_parties') return clanEventDivisionsApi.addParties({ params, body: { partyIds } })
      return clanEventDivisionsApi.update({
        params,
        body: { partyIds: await withChangesOfOthers(change.division, partyIds) },
      })
    },
    invalidates: [queryKeys.clanEvents.detail(eventId)],
    success: ({ kind }) => `event_detail.division_modal.${kind}_success`,
    failure: ({ kind }, error) => {
      const explained = kind === 'add_parties' ? ADD_PARTIES_ERROR_KEYS[serverErrorCode(error) ?? ''] : undefined
      return explained ?? `event_detail.division_modal.${kind}_error`
    },
  })
}

/** Clearing removes the division itself. */
export function useClearDivision(eventId: string) {
  const { t } = useTranslation()
  const client = useQueryClient()

  return useConfirmAction({
    action: ({ id }: ClanEventDivision) => clanEventDivisionsApi.delete({ params: { id } }),
    refresh: () => invalidateKeys(client, [queryKeys.clanEvents.detail(eventId)]),
    successMessage: t('event_detail.division_modal.delete_success'),
    errorMessage: t('event_detail.division_modal.delete_error'),
  })
}
