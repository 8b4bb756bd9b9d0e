/*
 * Labels both axes of a matrix in its corner cell, with the click hint beside the column label and
 * an optional icon in front.
 */
import { Picture } from '@/components/Picture/Picture'
import { ClickHint, type ClickHintProps } from './ClickHint'
import styles from './CornerHeader.module.css'

interface CornerHeaderProps {
  columnLabel: string
  rowLabel: string
  hint: ClickHintProps
  iconUrl?: string
}

export function CornerHeader({ columnLabel, rowLabel, hint, iconUrl }: CornerHeaderProps) {
  // The icon is decoration: its empty `alt` keeps it out of the heading's accessible name.
  return (
    <div className={styles.corner}>
      {iconUrl && <Picture src={iconUrl} fallback={null} alt="" className={styles.icon} />}
      <div className={styles.box}>
        <span className={styles.columnLabel}>
          {columnLabel}
          <ClickHint {...hint} />
        </span>
        <span>{rowLabel}</span>
      </div>
    </div>
  )
}
