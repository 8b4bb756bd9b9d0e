import type { ComponentProps, ReactNode } from 'react'
import { cx } from '@/utils/cx'
import styles from './IconWrapper.module.css'

export interface IconWrapperProps extends Omit<ComponentProps<'span'>, 'children'> {
  icon?: ReactNode
}

/** Holds an icon in a square of `--icon-size` (16 px when unset). Without an icon it draws nothing, and so no gap. */
export function IconWrapper({ icon, className, ...props }: IconWrapperProps) {
  if (!icon) return null
  return (
    <span className={cx(styles.holder, className)} {...props}>
      {icon}
    </span>
  )
}
