/*
 * Turns the cached list of parties into options for a select. The query result goes through
 * `partyToOption`, and the memo keeps the same array between renders until the parties,
 * `includeAll` or the translator change.
 */
import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { partiesListQuery } from '@/api/queries/parties'
import { partyToOption, type PortraitOption } from '@/utils/options'

/**
 * Built once for the module, so callers share these options and add just their own `enabled`.
 */
const allPartiesQuery = partiesListQuery({ limit: '200' })

/** With `includeAll` the list starts with "All parties", whose value is the empty text. */
export function usePartyOptions({ includeAll = false, enabled = true } = {}): PortraitOption[] {
  const { t } = useTranslation()
  const parties = useQuery({ ...allPartiesQuery, enabled }).data?.data
  return useMemo(() => {
    // Before the list has arrived there are no party options, yet "All parties" is still offered
    // if asked for.
    const options = (parties ?? []).map(({ id, title, partyType }) =>
      partyToOption({ id, title, icon: partyType?.icon }),
    )
    return includeAll
      ? [{ value: '', label: t('common.filters.all_parties'), avatar: { text: '👥' } }, ...options]
      : options
  }, [parties, includeAll, t])
}
