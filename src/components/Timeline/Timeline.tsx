/*
 * Renders a list of events as an ordered list, each with a coloured dot, a title and optional
 * details. Items appear in the order given; nothing is sorted here. A line joins each dot to the
 * next, so the last item has none.
 */
import type { ReactNode } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Timeline.module.css'

export interface TimelineItem {
  title: ReactNode
  description?: ReactNode
  timestamp?: string
  /**
   * Drawn inside the dot, which is hidden from screen readers together with its colour; what they
   * mean must also be in the text.
   */
  icon?: ReactNode
  /**
   * "info" is drawn in the "accent" tone; the other names are passed on as they are.
   */
  color?: 'default' | 'success' | 'warning' | 'danger' | 'info'
}

interface TimelineProps {
  /**
   * Rows are keyed by index, so after a reorder React reuses each row by its place, not by its
   * item.
   */
  items: readonly TimelineItem[]
  size?: 's' | 'm'
  className?: string
}

export function Timeline({ items, size = 'm', className }: TimelineProps) {
  // Titles and descriptions go one step down with size "s"; the timestamp is xs at both sizes.
  const textSize = size === 's' ? 'xs' : 's'
  return (
    <ol className={cx(styles[size], className)}>
      {items.map(({ title, description, timestamp, icon, color = 'default' }, index) => (
        <li key={index} className={styles.item}>
          <div aria-hidden className={cx(styles.indicator, toneClass(color === 'info' ? 'accent' : color))}>
            <span className={styles.dot}>
              <IconWrapper icon={icon} />
            </span>
            {index < items.length - 1 && <span className={styles.line} />}
          </div>
          <div className={styles.content}>
            <div className={styles.header}>
              <Typography type={`${textSize}-strong`}>{title}</Typography>
              {timestamp && (
                <Typography type="xs-body" color="tertiary">
                  {timestamp}
                </Typography>
              )}
            </div>
            {description && (
              <Typography tag="div" type={`${textSize}-body`} color="secondary">
                {description}
              </Typography>
            )}
          </div>
        </li>
      ))}
    </ol>
  )
}
