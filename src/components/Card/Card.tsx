/*
 * Wraps content in a styled box and adds a title bar when there is something to put in it. Without
 * one, the children sit directly in the card.
 */
import type { ComponentProps, ReactNode } from 'react'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Card.module.css'

/**
 * The native `title` is left out because it takes only a string, while here it may be any node.
 */
export interface CardProps extends Omit<ComponentProps<'div'>, 'title'> {
  title?: ReactNode
  actions?: ReactNode
  elevated?: boolean
  padding?: 'none' | 's' | 'm'
  size?: 's' | 'm'
  /**
   * Changes the styling only; handlers, role and focus have to come in through the other div
   * props.
   */
  interactive?: boolean
}

const PADDING_CLASSES = { none: undefined, s: styles.paddingS, m: styles.paddingM }

export function Card({
  title,
  actions,
  elevated = true,
  padding = 'none',
  size = 'm',
  interactive = false,
  className,
  children,
  ...rest
}: CardProps) {
  // Actions alone are enough for a bar, while an empty string as title is not.
  const hasTitleBar = Boolean(title || actions)
  // Goes on the body when there is a bar, else on the card, so it is never applied twice.
  const paddingClass = PADDING_CLASSES[padding]

  return (
    <div
      {...rest}
      className={cx(
        styles.card,
        styles[size],
        elevated && styles.elevated,
        interactive && styles.interactive,
        hasTitleBar ? styles.titled : paddingClass,
        className,
      )}
    >
      {hasTitleBar ? (
        <>
          <div className={cx(styles.titleBar, padding === 's' && styles.tight)}>
            <div className={styles.title}>
              {typeof title === 'string' ? (
                <Typography type="m-strong" tag="div" truncate>
                  {title}
                </Typography>
              ) : (
                title
              )}
            </div>
            {actions && <div className={styles.actions}>{actions}</div>}
          </div>
          <div className={cx(styles.body, paddingClass)}>{children}</div>
        </>
      ) : (
        children
      )}
    </div>
  )
}
