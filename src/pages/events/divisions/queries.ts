/*
 * Holds the server side of the division form: the list of parties to choose from, the save for its
 * three kinds of change, and the removal of a division. Creating and adding send the chosen
 * parties as they are, while an update is first merged with the latest state. After a save, the
 * event and the matching list of available parties are invalidated, so the page and the next form
 * load them anew.
 */
import { queryOptions, useQueryClient } from '@tanstack/react-query'
import { ErrorCode } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { clanEventDivisionsApi } from '@/api/clanEventDivisions'
import { type ErrorKeyTable, serverErrorCode } from '@/api/errors'
import { invalidateKeys } from '@/api/invalidation'
import { eventQuery } from '@/api/queries/events'
import { queryKeys } from '@/api/queryKeys'
import { readLatest } from '@/api/readLatest'
import type { ClanEvent, ClanEventDivision } from '@/api/records/event'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { latestOf } from '@/utils/records'
import { type DivisionChange, type DivisionFormValues, toFormValues, toPartyIds } from './divisionForm'

/**
 * Covers the refusals that have an explanation of their own when parties are added; other errors
 * get the general message for that kind of change.
 */
const ADD_PARTIES_ERROR_KEYS: ErrorKeyTable = {
  [ErrorCode.CLAN_EVENT_PERIOD_PUBLISHED]: 'event_detail.division_modal.add_parties_period_published',
  [ErrorCode.PARTY_ALREADY_IN_EVENT]: 'event_detail.division_modal.add_parties_already_in_event',
}

/** The parties that no division of the event holds, not counting the division being edited. */
export const availablePartiesQuery = (eventId: number, divisionId: number | undefined) =>
  queryOptions({
    queryKey: queryKeys.clanEventDivisions.availableParties(eventId, divisionId),
    // An edited division needs the endpoint that takes its id, or its own parties would count as
    // taken. The id is part of the query key too, which keeps the two lists apart in the cache.
    queryFn: () =>
      divisionId === undefined
        ? clanEventDivisionsApi.getAvailableParties({ params: { id: eventId } })
        : clanEventDivisionsApi.getAvailablePartiesForDivision({
            params: { id: eventId },
            query: { divisionId: String(divisionId) },
          }),
  })

interface DivisionSave extends FormSave<DivisionFormValues> {
  event: ClanEvent
  change: DivisionChange
}

export function useSaveDivision() {
  return useMutationWithToast({
    async mutationFn({ event, change, values, over }: DivisionSave) {
      // A new division has no stored state to merge with, so the form's values are sent directly.
      // Returning here also narrows the type: below this point a division is present.
      if (change.kind === 'create') {
        return clanEventDivisionsApi.create({
          body: { clanEventId: event.id, ccLeaderId: null, division: change.tier, partyIds: toPartyIds(values) },
        })
      }
      const { kind, division } = change
      const params = { id: division.id }
      // The form starts empty for this kind, so the values hold only the parties to add and not
      // those already in the division.
      if (kind === 'add_parties')
        return clanEventDivisionsApi.addParties({ params, body: { partyIds: toPartyIds(values) } })
      // An update replaces the full list of parties, so the edits are applied to the division's
      // latest state; sending the form's own list could drop a party added elsewhere meanwhile.
      const latest = await readLatest(division, eventQuery(event.id), ({ divisions }) => latestOf(divisions, division))
      // The latest division takes the form's shape before the merge and returns to ids after it:
      // parties 4 and 7 become the texts "4" and "7", and whatever `over` returns is turned back
      // into numbers.
      const partyIds = toPartyIds(over(toFormValues({ kind, division: latest })))
      return clanEventDivisionsApi.update({ params, body: { partyIds } })
    },
    // Somebody else may have placed a party that the form still offers.
    invalidates: ({ event, change }) => [
      queryKeys.clanEvents.detail(event.id),
      queryKeys.clanEventDivisions.availableParties(
        event.id,
        change.kind === 'update' ? change.division.id : undefined,
      ),
    ],
    // The key is built from the kind, for example `update_success`, so a new kind of change needs
    // its own success and error texts.
    success: ({ change }) => `event_detail.division_modal.${change.kind}_success`,
    failure: ({ change }, error) => {
      // The table is consulted only when parties are added. A listed code gives its explanation,
      // and otherwise the kind's own key is used, such as `add_parties_error`.
      const explained = change.kind === 'add_parties' ? ADD_PARTIES_ERROR_KEYS[serverErrorCode(error) ?? ''] : undefined
      return explained ?? `event_detail.division_modal.${change.kind}_error`
    },
  })
}

/** Clearing removes the division itself. */
export function useClearDivision(eventId: string) {
  const { t } = useTranslation()
  const client = useQueryClient()

  return useConfirmAction({
    // The division is an argument of the action and not of the hook, so one call of the hook
    // serves all divisions of the event.
    action: ({ id }: ClanEventDivision) => clanEventDivisionsApi.delete({ params: { id } }),
    refresh: () => invalidateKeys(client, [queryKeys.clanEvents.detail(eventId)]),
    successMessage: t('event_detail.division_modal.delete_success'),
    errorMessage: t('event_detail.division_modal.delete_error'),
  })
}
