/*
 * Renders a separator that takes one class for its line or caption, one for its spacing and the
 * caller's own.
 */
import type { ReactNode } from 'react'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Divider.module.css'

interface DividerProps {
  orientation?: 'horizontal' | 'vertical'
  spacing?: 'none' | 's' | 'm' | 'l'
  /** A caption in the middle of a horizontal line. */
  label?: ReactNode
  className?: string
}

export function Divider({ orientation = 'horizontal', spacing = 'none', label, className }: DividerProps) {
  // A label on a vertical divider is ignored, and an empty string or 0 counts as none. This one
  // flag picks both the class and whether the caption is drawn, so the two cannot disagree.
  const labelled = orientation === 'horizontal' && Boolean(label)
  return (
    <div
      role="separator"
      aria-orientation={orientation}
      className={cx(labelled ? styles.labelled : styles[orientation], styles[spacing], className)}
    >
      {labelled && (
        <Typography type="xs-strong" color="tertiary" uppercase truncate>
          {label}
        </Typography>
      )}
    </div>
  )
}
