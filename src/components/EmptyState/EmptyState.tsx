/*
 * Stacks an icon, a title, a description and an action in one block. Its status role lets a screen
 * reader announce the block politely when its content changes.
 */
import type { ReactNode } from 'react'
import { IconInbox } from '@/components/icons/IconInbox'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './EmptyState.module.css'

interface EmptyStateProps {
  title: ReactNode
  description?: ReactNode
  /** An inbox unless given; `null` hides it. */
  icon?: ReactNode
  /**
   * Rendered as given below the texts, with no wrapper or text style around it.
   */
  action?: ReactNode
  /**
   * Only an explicit `false` adds the shaded class.
   */
  transparent?: boolean
  className?: string
}

/**
 * A default value replaces `undefined` alone, so `null` for the icon gets through to the check
 * below and the holder is left out.
 */
export function EmptyState({
  title,
  description,
  icon = <IconInbox />,
  action,
  transparent = true,
  className,
}: EmptyStateProps) {
  return (
    <div role="status" className={cx(styles.state, !transparent && styles.shaded, className)}>
      {icon && (
        <span className={styles.holder} aria-hidden>
          <IconWrapper icon={icon} />
        </span>
      )}
      <Typography type="s-midi" color="tertiary" tag="div">
        {title}
      </Typography>
      {description && (
        <Typography type="s-body" color="tertiary" tag="div" className={styles.description}>
          {description}
        </Typography>
      )}
      {action}
    </div>
  )
}
