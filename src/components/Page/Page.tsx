import type { ComponentProps } from 'react'
import { cx } from '@/utils/cx'
import styles from './Page.module.css'

interface PageProps extends ComponentProps<'div'> {
  /** Keeps forms and long texts at a readable width. */
  narrow?: boolean
}

/** A page's column, with even gaps. The frame around it supplies the padding. */
export function Page({ narrow = false, className, ...rest }: PageProps) {
  return <div {...rest} className={cx(styles.page, narrow && styles.narrow, className)} />
}
