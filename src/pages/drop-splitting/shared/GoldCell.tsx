/*
 * Shows a gold amount with a copy button and, where they apply, badges for the class bonus and the
 * guests' share. The badges explain themselves in tooltips and leave the main figure as it was
 * passed in.
 */
import { useTranslation } from 'react-i18next'
import { Tooltip } from '@/components/Tooltip/Tooltip'
import { cx } from '@/utils/cx'
import { formatAbbreviated, formatNumber } from '@/utils/numbers'
import styles from './cells.module.css'
import { CopyButton } from './CopyButton'

/**
 * Used by compact cells only, as the limit handed to formatAbbreviated.
 */
const FULL_DIGITS_UP_TO = 10_000_000

/** The guests' badge may wrap, but not inside its amount. */
const unbroken = (amount: number) => formatNumber(amount).replaceAll(' ', '\u00a0')

interface GoldCellProps {
  value?: number | null
  classBonusGold?: number
  compact?: boolean
  guests?: { gold: number; names: string[] }
}

export function GoldCell({ value, classBonusGold, compact = false, guests }: GoldCellProps) {
  const { t } = useTranslation()
  // A missing value counts as 0, so the cell shows and copies a zero instead of staying blank.
  const gold = value ?? 0

  // Copying takes the bare number, even in a compact cell: 1234567 is copied as "1234567", without
  // separators or abbreviation. A class bonus of 0 gets no badge, nor do guests whose gold is 0.
  return (
    <div className={styles.gold}>
      <div className={styles.figures}>
        <span className={styles.amount}>
          {compact ? formatAbbreviated(gold, 1, FULL_DIGITS_UP_TO) : formatNumber(gold)}
        </span>
        {Boolean(classBonusGold) && (
          <Tooltip
            content={t('drop_splitting.columns.class_bonus.included_hint', { amount: formatNumber(classBonusGold) })}
          >
            <span className={cx(styles.badge, styles.classBonus)}>+{formatNumber(classBonusGold)}</span>
          </Tooltip>
        )}
        {guests && guests.gold !== 0 && (
          <Tooltip
            content={t('drop_splitting.columns.guests_hint', {
              amount: formatNumber(guests.gold),
              names: guests.names.join(', '),
            })}
          >
            <span className={cx(styles.badge, styles.guests)}>
              {t('drop_splitting.columns.guests_badge', { amount: unbroken(guests.gold) })}
            </span>
          </Tooltip>
        )}
      </div>
      <CopyButton text={String(gold)} className={styles.goldCopy} />
    </div>
  )
}
