/*
 * Draws tables of kills, deaths and damage, with an optional total in the foot. One function draws
 * both the body rows and the total, so their cells stay in step. The trend table is the same table
 * with weeks as its rows and a date as each row's label.
 */
import type { TFunction } from 'i18next'
import type { ReactNode } from 'react'
import { IconSkullAndCrossbones } from '@/components/icons/IconSkullAndCrossbones'
import { IconSmallFire } from '@/components/icons/IconSmallFire'
import { IconSwords } from '@/components/icons/IconSwords'
import { DATE_FORMATS, formatDate } from '@/utils/dates'
import { formatCompact } from '@/utils/numbers'
import type { PvpStats, TrendRow } from './figures'
import styles from './post.module.css'

/**
 * The order has to match the cells in drawRow. Each name also completes a translation key, whose
 * text is hidden visually but still read out as the column's header.
 */
const COLUMNS = [
  { name: 'kills', Icon: IconSwords },
  { name: 'deaths', Icon: IconSkullAndCrossbones },
  { name: 'pvp_damage', Icon: IconSmallFire },
] as const

/**
 * The label is a node and not a string, so a row can start with an icon and a name.
 */
interface StatsRow extends PvpStats {
  label: ReactNode
}

interface StatsTableProps {
  t: TFunction
  title: string
  header: string
  rows: StatsRow[]
  total?: StatsRow
}

/**
 * The index serves as the key. The total can reuse 0 because it sits in the foot, apart from the
 * body rows.
 */
const drawRow = ({ label, kills, deaths, pvpDamage }: StatsRow, key: number) => (
  <tr key={key}>
    <td>{label}</td>
    <td>{kills}</td>
    <td>{deaths}</td>
    <td>{formatCompact(pvpDamage)}</td>
  </tr>
)

/** Nothing without rows. */
export function StatsTable({ t, title, header, rows, total }: StatsTableProps) {
  // This drops the total as well, so a caller does not get a table that has a foot and no body.
  if (rows.length === 0) return null
  return (
    <table className={styles.table}>
      <caption className={styles.subheading}>{title}</caption>
      <thead>
        <tr>
          <th>{header}</th>
          {COLUMNS.map(({ name, Icon }) => (
            <th key={name} className={styles.figure}>
              <Icon size={14} aria-hidden />
              <span className="visually-hidden">{t(`settings.telegram_bot_unified.weekly_stats_preview_${name}`)}</span>
            </th>
          ))}
        </tr>
      </thead>
      <tbody>{rows.map(drawRow)}</tbody>
      {total && <tfoot>{drawRow(total, 0)}</tfoot>}
    </table>
  )
}

/**
 * With no weeks the whole table disappears, title included, through the check in StatsTable.
 */
export function TrendTable({ t, weeks }: { t: TFunction; weeks: TrendRow[] }) {
  return (
    <StatsTable
      t={t}
      title={t('settings.telegram_bot_unified.weekly_stats_preview_trend_title')}
      header={t('settings.telegram_bot_unified.weekly_stats_preview_week_column')}
      rows={weeks.map((week) => ({ ...week, label: formatDate(week.monday, DATE_FORMATS.DATE_MONTH) }))}
    />
  )
}
