/*
 * Lists the character classes candidates asked for, each with a portrait, a bar and its
 * percentage. classRows filters and sorts the data and supplies the scale; the list passes that
 * one scale to every item so that the bars can be compared with each other.
 */
import type { CharacterClass } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { ClassDistribution } from '@/api/records/recruiting'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { Typography } from '@/components/Typography/Typography'
import { assetUrls } from '@/utils/assets'
import { classLabel } from '@/utils/options'
import { shareOfRange } from '@/utils/share'
import styles from './ClassDistributionList.module.css'
import { classRows } from './figures'

interface ClassDistributionItemProps {
  characterClass: CharacterClass
  percentage: number
  /**
   * The percentage that fills a whole bar. If the leading class has 40, its bar is full while the
   * text and aria-valuenow still say 40, as they are measured against 100.
   */
  maxPercentage: number
}

function ClassDistributionItem({ characterClass, percentage, maxPercentage }: ClassDistributionItemProps) {
  const { t } = useTranslation()
  // Names the progress bar as well as the row, and the portrait has an empty alt so that the name
  // is not read out once more.
  const label = classLabel(characterClass, t)
  return (
    <li className={styles.item}>
      <img src={assetUrls.characterClass[characterClass]} alt="" className={styles.portrait} />
      <Typography type="s-body" truncate>
        {label}
      </Typography>
      <div
        role="progressbar"
        aria-label={label}
        aria-valuenow={percentage}
        aria-valuemin={0}
        aria-valuemax={100}
        className={styles.track}
      >
        <div className={styles.bar} style={{ width: `${shareOfRange(percentage, 0, maxPercentage)}%` }} />
      </div>
      <Typography type="s-midi" color="secondary" align="right">
        {percentage}%
      </Typography>
    </li>
  )
}

export function ClassDistributionList({ distribution }: { distribution: ClassDistribution | null | undefined }) {
  const { t } = useTranslation()
  // A missing distribution and one in which no class has a count both give no rows, and so the
  // empty state below.
  const { rows, maxPercentage } = classRows(distribution)
  if (rows.length === 0) return <EmptyState title={t('telegram_bots.recruitment.stats.no_class_data')} />

  return (
    // A Tab stop, so that the keyboard can scroll it.
    <ul tabIndex={0} aria-label={t('telegram_bots.recruitment.stats.class_distribution')} className={styles.list}>
      {rows.map((row) => (
        <ClassDistributionItem key={row.characterClass} {...row} maxPercentage={maxPercentage} />
      ))}
    </ul>
  )
}
