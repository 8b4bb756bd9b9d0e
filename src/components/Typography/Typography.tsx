/*
 * Draws text in a chosen tag, styled by classes from the CSS module. Size and weight come from one
 * string, while alignment, wrapping, truncation and case add a class only when set. Truncated text
 * also gets mouse handlers that put the full text in its title while it is cut.
 */
import type { ReactNode } from 'react'
import { cx } from '@/utils/cx'
import { titleWhileCut } from './titleWhileCut'
import styles from './Typography.module.css'

type TypographySize = 'xs' | 's' | 'm' | 'l' | 'xl' | '2xl' | '3xl'
type TypographyWeight = 'body' | 'midi' | 'strong'

export type TypographyType = `${TypographySize}-${TypographyWeight}`
export type TypographyColor =
  'primary' | 'secondary' | 'tertiary' | 'disabled' | 'success' | 'danger' | 'warning' | 'accent' | 'inherit'

export interface TypographyProps {
  type?: TypographyType
  color?: TypographyColor
  tag?: 'span' | 'p' | 'div' | 'label' | 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6'
  align?: 'left' | 'center' | 'right'
  noWrap?: boolean
  /** One line, cut with an ellipsis; the pointer then shows it whole. */
  truncate?: boolean
  uppercase?: boolean
  className?: string
  id?: string
  children?: ReactNode
}

export function Typography({
  type = 'm-body',
  color = 'primary',
  tag: Tag = 'span',
  align,
  noWrap,
  truncate,
  uppercase,
  className,
  id,
  children,
}: TypographyProps) {
  // "2xl-strong" gives the classes size-2xl and weight-strong. The split relies on no size or
  // weight containing a hyphen itself.
  const [size, weight] = type.split('-')
  return (
    <Tag
      id={id}
      className={cx(
        styles.text,
        styles[`size-${size}`],
        styles[`weight-${weight}`],
        styles[color],
        align && styles[align],
        noWrap && styles.noWrap,
        truncate && styles.truncate,
        uppercase && styles.uppercase,
        className,
      )}
      {...(truncate && titleWhileCut)}
    >
      {children}
    </Tag>
  )
}
