import { queryOptions, useQueryClient } from '@tanstack/react-query'
import { type DivisionTier, ErrorCode } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { clanEventDivisionsApi } from '@/api/clanEventDivisions'
import { type ErrorKeyTable, serverErrorCode } from '@/api/errors'
import { invalidateKeys } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import type { ClanEventDivision } from '@/api/records/event'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'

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
  return useMutationWithToast({
    mutationFn: async ({ partyIds, ...change }: DivisionChange & { partyIds: number[] }) => {
      if (change.kind === 'create') {
        return clanEventDivisionsApi.create({
          body: { clanEventId: Number(eventId), ccLeaderId: null, division: change.tier, partyIds },
        })
      }
      const send = change.kind === 'update' ? clanEventDivisionsApi.update : clanEventDivisionsApi.addParties
      return send({ params: { id: change.division.id }, body: { partyIds } })
    },
    // Somebody else may have placed a party that the form still offers.
    invalidates: (change) => [
      queryKeys.clanEvents.detail(eventId),
      queryKeys.clanEventDivisions.availableParties(eventId, change.kind === 'update' ? change.division.id : undefined),
    ],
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
