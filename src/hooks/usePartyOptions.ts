import { queryOptions, useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { partiesApi } from '@/api/parties'
import { queryKeys } from '@/api/queryKeys'
import { partyToOption, type PortraitOption } from '@/utils/options'

const EVERY_PARTY = { limit: '200' }

export const allPartiesQuery = queryOptions({
  queryKey: queryKeys.parties.list(EVERY_PARTY),
  queryFn: () => partiesApi.getList({ query: EVERY_PARTY }),
})

/** With `includeAll` the list starts with "All parties", whose value is the empty text. */
export function usePartyOptions({ includeAll = false, enabled = true } = {}): PortraitOption[] {
  const { t } = useTranslation()
  const parties = useQuery({ ...allPartiesQuery, enabled }).data?.data
  return useMemo(() => {
    const options = (parties ?? []).map(({ id, title, partyType }) =>
      partyToOption({ id, title, icon: partyType?.icon }),
    )
    return includeAll
      ? [{ value: '', label: t('common.filters.all_parties'), avatar: { text: '👥' } }, ...options]
      : options
  }, [parties, includeAll, t])
}
