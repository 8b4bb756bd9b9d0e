/*
 * Stacks an optional icon above a small column label.
 */
import type { ReactNode } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography, type TypographyColor } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './headers.module.css'

interface ColumnHeaderProps {
  label: string
  icon?: ReactNode
  color?: TypographyColor
  wordPerLine?: boolean
}

/**
 * With wordPerLine, "Class bonus gold" takes three lines. The inserted line breaks show only
 * together with the wordPerLine style, since HTML otherwise collapses them into spaces.
 */
export function ColumnHeader({ label, icon, color = 'primary', wordPerLine = true }: ColumnHeaderProps) {
  return (
    <div className={styles.stack}>
      <IconWrapper icon={icon} className={styles.icon} aria-hidden />
      <Typography type="xs-strong" color={color} className={cx(wordPerLine && styles.wordPerLine)}>
        {wordPerLine ? label.replaceAll(' ', '\n') : label}
      </Typography>
    </div>
  )
}
