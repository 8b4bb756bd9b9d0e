import { queryOptions, useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { inPartyDropSplittingApi } from '@/api/inPartyDropSplitting'
import { queryKeys } from '@/api/queryKeys'

export const ADD_NEW_OPTION_VALUE = '__ADD_NEW__'

export const partyEventTypesQuery = queryOptions({
  queryKey: queryKeys.partyEventTypes,
  queryFn: () => inPartyDropSplittingApi.getEventTypes(),
})

export interface PartyEventTypeOption {
  value: string
  label: string
  imageUrl?: string
  /** Choosing it starts an action instead of setting a value. */
  isAction?: boolean
}

/** The party's event types, always followed by the option that adds one. */
export function usePartyEventTypeOptions(): PartyEventTypeOption[] {
  const { t } = useTranslation()
  const { data: types } = useQuery(partyEventTypesQuery)
  return useMemo(
    () => [
      ...(types ?? []).map(({ id, title, imageUrl }) => ({ value: String(id), label: title, imageUrl })),
      { value: ADD_NEW_OPTION_VALUE, label: t('party_events.add_new_type'), isAction: true },
    ],
    [types, t],
  )
}
