/*
 * Draws a placeholder shape, or a stack of them for text of several lines, hidden from screen
 * readers.
 */
import { cssLength } from '@/utils/cssLength'
import { cx } from '@/utils/cx'
import styles from './Skeleton.module.css'

interface SkeletonProps {
  variant?: 'text' | 'circle' | 'rectangle'
  width?: number | string
  height?: number | string
  /** For `text` only. */
  lines?: number
  className?: string
}

export function Skeleton({ variant = 'rectangle', width, height, lines = 1, className }: SkeletonProps) {
  const size = { width: cssLength(width), height: cssLength(height) }
  const shape = cx(styles.shape, styles[variant])

  // The other variants ignore lines. The caller's className goes on the single shape here, but on
  // the wrapper when there are several lines.
  if (variant !== 'text' || lines <= 1) return <span aria-hidden className={cx(shape, className)} style={size} />

  return (
    <span aria-hidden className={cx(styles.lines, className)}>
      {Array.from({ length: lines }, (_, line) => (
        <span key={line} className={shape} style={size} />
      ))}
    </span>
  )
}
