/*
 * Lays out an avatar, a title and a line of text as one chip. The same content goes into a plain
 * div or, when a menu is given, into a button that the Menu wraps.
 */
import type { ReactNode } from 'react'
import { IconChevron } from '@/components/icons/IconChevron'
import { Menu, type MenuItemData } from '@/components/Menu/Menu'
import { Typography, type TypographyColor } from '@/components/Typography/Typography'
import styles from './strip.module.css'

interface StripChipProps {
  avatar: ReactNode
  title: string
  /** The line under the title. */
  children: ReactNode
  lineColor?: TypographyColor
  /** Without one the chip is static. */
  menu?: { label: string; items: MenuItemData[] }
}

export function StripChip({ avatar, title, children, lineColor = 'tertiary', menu }: StripChipProps) {
  const content = (
    <>
      {avatar}
      <span className={styles.text}>
        <Typography type="s-strong" truncate>
          {title}
        </Typography>
        <Typography type="xs-body" color={lineColor}>
          {children}
        </Typography>
      </span>
    </>
  )
  if (!menu) return <div className={styles.chip}>{content}</div>

  // The aria-label replaces the button's text as its accessible name, so the menu's label should
  // say whose menu it is. The chevron is decoration and stays hidden from screen readers.
  return (
    <Menu items={menu.items} className={styles.holder}>
      <button type="button" className={styles.chip} aria-label={menu.label}>
        {content}
        <IconChevron direction="down" size={14} className={styles.chevron} aria-hidden />
      </button>
    </Menu>
  )
}
