/*
 * Puts one look, made of variant, size, icons and uppercase label, on either a `button` or an `a`.
 * The look's props are taken off first, and what is left goes to the element as attributes.
 */
import type { ComponentProps, ReactNode } from 'react'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Button.module.css'

export type ButtonVariant = 'primary' | 'secondary' | 'danger' | 'success' | 'shimmer'

interface ButtonLook {
  variant?: ButtonVariant
  size?: 's' | 'm'
  startIcon?: ReactNode
  endIcon?: ReactNode
}

export type ButtonProps = ButtonLook & ComponentProps<'button'> & { as?: 'button' }
export type LinkButtonProps = ButtonLook & ComponentProps<'a'> & { as: 'a' }

export function Button({
  variant = 'primary',
  size = 'm',
  startIcon,
  endIcon,
  className,
  children,
  ...element
}: ButtonProps | LinkButtonProps) {
  const classes = cx(styles.button, styles[variant], styles[size], className)
  // The test for 0 keeps a zero label visible; other falsy children leave an icon without an empty
  // text element beside it.
  const content = (
    <>
      <IconWrapper icon={startIcon} aria-hidden />
      {(children || children === 0) && (
        <Typography type="m-strong" color="inherit" uppercase truncate className={styles.text}>
          {children}
        </Typography>
      )}
      <IconWrapper icon={endIcon} aria-hidden />
    </>
  )

  if (element.as === 'a') {
    const { as: Tag, ...attributes } = element
    return (
      <Tag className={classes} {...attributes}>
        {content}
      </Tag>
    )
  }
  // HTML's own default type is `submit`, which would send a surrounding form, so a submit button
  // has to ask for it.
  const { as: Tag = 'button', type = 'button', ...attributes } = element
  return (
    <Tag type={type} className={classes} {...attributes}>
      {content}
    </Tag>
  )
}
