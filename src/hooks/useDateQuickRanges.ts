import { useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { currentDate, subtractDays } from '@/utils/dates'

/** The quick choices of a date-range filter: the whole history, and the last seven days. */
export function useDateQuickRanges(onSelect: (range: { start: Date | null; end: Date | null }) => void) {
  const { t } = useTranslation()
  return useMemo(
    () => [
      {
        label: t('party_detail.member_stats.quick_full_history'),
        onSelect: () => onSelect({ start: null, end: null }),
      },
      {
        label: t('party_detail.member_stats.quick_last_week'),
        onSelect: () => {
          const now = currentDate()
          onSelect({ start: subtractDays(now, 7), end: now })
        },
      },
    ],
    [onSelect, t],
  )
}
