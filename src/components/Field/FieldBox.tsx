import type { ComponentProps, ReactNode } from 'react'
import { Avatar } from '@/components/Avatar/Avatar'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { cx } from '@/utils/cx'
import styles from './Field.module.css'

export interface FieldAdornments {
  startIcon?: ReactNode
  /** Takes the place of the start icon. */
  avatar?: { src?: string | null; text?: string; shape?: 'circle' | 'square' }
}

interface FieldBoxProps extends FieldAdornments, ComponentProps<'div'> {
  invalid?: boolean
  disabled?: boolean
  /** Only for a box without an input; with one, the styles see for themselves whether it holds text. */
  filled?: boolean
  /** Keeps the focused look while the focus is in the control's panel. */
  active?: boolean
}

/** The bordered box that all fields share. */
export function FieldBox({
  startIcon,
  avatar,
  invalid,
  disabled,
  filled,
  active,
  className,
  children,
  ...rest
}: FieldBoxProps) {
  return (
    <div
      {...rest}
      className={cx(
        styles.box,
        avatar ? styles.hasAvatar : Boolean(startIcon) && styles.hasStartIcon,
        filled && styles.filled,
        active && styles.active,
        invalid && styles.invalid,
        disabled && styles.disabled,
        className,
      )}
    >
      {children}
      {avatar ? (
        <div className={styles.avatar} aria-hidden>
          <Avatar size="xs" src={avatar.src} text={avatar.text} shape={avatar.shape} />
        </div>
      ) : (
        <IconWrapper icon={startIcon} className={styles.startIcon} aria-hidden />
      )}
    </div>
  )
}
