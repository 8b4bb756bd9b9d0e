/*
 * Draws a tile with an icon, a value and a label, where `stat` alone decides both the icon and its
 * tone.
 */
import { memo, type ReactNode } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { statIcon } from '@/components/icons/statIcon'
import { type Tone, toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './StatCard.module.css'

/**
 * `satisfies` checks the tones but keeps the exact keys, from which `Stat` is derived; a
 * `Record<string, Tone>` annotation would let any string pass as a `Stat`.
 */
const STAT_TONES = {
  people: 'warning',
  kills: 'accent',
  deaths: 'default',
  damage: 'warning',
  kd: 'success',
  score: 'success',
  activities: 'info',
} satisfies Record<string, Tone>

export type Stat = keyof typeof STAT_TONES

interface StatCardProps {
  stat: Stat
  /**
   * A string or number lets `memo` skip equal renders, but an element built inline is new each
   * time and defeats it.
   */
  value: ReactNode
  label: string
  className?: string
}

/** A statistic tile. It is a list item: put it in an element with `role="list"`. */
export const StatCard = memo(function StatCard({ stat, value, label, className }: StatCardProps) {
  return (
    <div role="listitem" className={cx(styles.tile, className)}>
      <IconWrapper icon={statIcon(stat)} className={cx(styles.icon, toneClass(STAT_TONES[stat]))} aria-hidden />
      <div className={styles.text}>
        <Typography type="l-strong" truncate>
          {value}
        </Typography>
        <Typography type="xs-body" color="tertiary" truncate>
          {label}
        </Typography>
      </div>
    </div>
  )
})
