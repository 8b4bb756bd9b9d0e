/*
 * Renders a `ul` with a size and optional dividers; other attributes pass through, but the class
 * names are merged.
 */
import type { ComponentProps } from 'react'
import { cx } from '@/utils/cx'
import styles from './List.module.css'

interface ListProps extends ComponentProps<'ul'> {
  size?: 's' | 'm' | 'l'
  dividers?: boolean
}

export function List({ size = 'm', dividers = false, className, ...rest }: ListProps) {
  return <ul {...rest} className={cx(styles.list, styles[size], dividers && styles.dividers, className)} />
}
