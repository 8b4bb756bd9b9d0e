/*
 * Renders a text link as a router link for paths inside the app and as a plain anchor for the
 * rest. Both share the same properties and content, and one click handler decides whether the
 * browser or router may follow the link.
 */
import type { ComponentProps, MouseEvent, ReactNode } from 'react'
import { Link as RouterLink } from 'react-router'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './Link.module.css'

interface LinkProps extends ComponentProps<'a'> {
  children: ReactNode
  startIcon?: ReactNode
  endIcon?: ReactNode
  /**
   * Opens a new tab and forces the plain anchor, even for a path like "/maps".
   */
  external?: boolean
  disabled?: boolean
  size?: 's' | 'm'
}

/** One leading slash. A browser reads "//host" and "/\host" as another site. */
const APP_PATH = /^\/(?![/\\])/

/** A text link. With `onClick` it runs that instead of navigating. */
export function Link({
  children,
  href = '#',
  onClick,
  startIcon,
  endIcon,
  external = false,
  disabled = false,
  size = 'm',
  className,
  ...rest
}: LinkProps) {
  function handleClick(event: MouseEvent<HTMLAnchorElement>) {
    // Following "#" would reset the desktop program's hash router.
    if (disabled || onClick || href === '#') event.preventDefault()
    // Runs after `preventDefault`, so a handler finds the event already prevented. The router link
    // leaves such a click alone as well.
    if (!disabled) onClick?.(event)
  }

  // The caller's attributes come first, so they cannot replace the click handler or the disabled
  // state.
  const shared = {
    ...rest,
    ...(external && { target: '_blank', rel: 'noopener noreferrer' }),
    ...(disabled && { tabIndex: -1, 'aria-disabled': true }),
    className: cx(styles.link, styles[size], className),
    onClick: handleClick,
  }
  const content = (
    <>
      <IconWrapper icon={startIcon} aria-hidden />
      <Typography type={size === 's' ? 'xs-midi' : 's-midi'} color="inherit">
        {children}
      </Typography>
      <IconWrapper icon={endIcon} aria-hidden />
    </>
  )

  return APP_PATH.test(href) && !external ? (
    <RouterLink to={href} {...shared}>
      {content}
    </RouterLink>
  ) : (
    <a href={href} {...shared}>
      {content}
    </a>
  )
}
