/*
 * Draws the bottom bar, one button per item in the order given, and hands the whole item back on a
 * click. It is memoised, so a render of the frame reaches it only when one of its props has
 * changed.
 */
import { memo } from 'react'
import { useTranslation } from 'react-i18next'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import type { MobileNavItem } from './types'
import styles from './MobileNav.module.css'

interface MobileNavProps {
  items: MobileNavItem[]
  activeId?: string
  /**
   * While the menu is open the active item loses its highlight but keeps `aria-current`, so a
   * screen reader still learns which page is shown.
   */
  isMenuOpen: boolean
  onItemClick: (item: MobileNavItem) => void
}

export const MobileNav = memo(function MobileNav({ items, activeId, isMenuOpen, onItemClick }: MobileNavProps) {
  const { t } = useTranslation()

  return (
    <nav className={styles.bar} aria-label={t('sidebar.mobile_nav')}>
      {items.map((item) => (
        <button
          key={item.id}
          type="button"
          className={cx(styles.item, item.id === activeId && !isMenuOpen && styles.active)}
          aria-current={item.id === activeId ? 'page' : undefined}
          onClick={() => onItemClick(item)}
        >
          <IconWrapper icon={item.icon} aria-hidden />
          <Typography type="xs-midi" color="inherit" truncate className={styles.label}>
            {item.label}
          </Typography>
        </button>
      ))}
    </nav>
  )
})
