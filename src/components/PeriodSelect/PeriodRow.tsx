/*
 * Draws one period as a single line: the picture of its currency, the gold and the first and last
 * day. Both variants show the same data, and `option` merely adds a style.
 */
import { Picture } from '@/components/Picture/Picture'
import { useCurrency } from '@/hooks/useCurrency'
import { cx } from '@/utils/cx'
import { DATE_FORMATS, formatDate, toDay } from '@/utils/dates'
import { formatNumber } from '@/utils/numbers'
import styles from './PeriodRow.module.css'

/** What the periods of a clan and of a party have in common. */
export interface DropSplitPeriodSummary {
  id: number
  startDate: string
  endDate: string
  /**
   * May come as a number or as text. `Number(gold) || 0` shows '1500' as 1500, and null, undefined
   * or unreadable text as 0.
   */
  gold?: number | string | null
  currencyUnit?: string | null
}

export function PeriodRow({ period, variant }: { period: DropSplitPeriodSummary; variant: 'option' | 'value' }) {
  const { currencyIcon, currencyName } = useCurrency()
  const { currencyUnit, gold, startDate, endDate } = period
  return (
    <span className={cx(styles.row, variant === 'option' && styles.option)}>
      <Picture className={styles.currency} src={currencyIcon(currencyUnit)} alt={currencyName(currencyUnit)} />
      <span className={styles.amount}>{formatNumber(Number(gold) || 0)}</span>
      <span className={styles.dates}>
        {formatDate(toDay(startDate), DATE_FORMATS.DATE_MONTH)} - {formatDate(toDay(endDate), DATE_FORMATS.DATE_MONTH)}
      </span>
    </span>
  )
}
