/*
 * Shows one location as a list item whose card opens it and whose hover or focus reports it for
 * highlighting. The highlight itself is owned by the parent, which passes it back as a prop and
 * decides when the card should scroll into view.
 */
import { useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import type { MapLocation } from '@/api/records/location'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconMore } from '@/components/icons/IconMore'
import { Menu, type MenuItemData } from '@/components/Menu/Menu'
import { cx } from '@/utils/cx'
import { LocationBadges } from '../location/LocationBadges'
import { LocationPreview } from '../location/LocationPreview'
import styles from './LocationCard.module.css'

interface LocationCardProps {
  location: MapLocation
  isHighlighted: boolean
  scrollIntoView: boolean
  /**
   * Without items the menu button is not drawn at all.
   */
  menuItems?: MenuItemData[]
  onOpen: () => void
  /**
   * Receives null when the pointer or the focus leaves the card.
   */
  onHighlight: (locationId: number | null) => void
}

export function LocationCard({
  location,
  isHighlighted,
  scrollIntoView,
  menuItems,
  onOpen,
  onHighlight,
}: LocationCardProps) {
  const { t } = useTranslation()
  const ref = useRef<HTMLLIElement>(null)
  // Runs when the flag changes, not on each render, so the list is not pulled back while the user
  // scrolls. With 'nearest', a card already in view stays where it is.
  useEffect(() => {
    if (scrollIntoView) ref.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' })
  }, [scrollIntoView])

  const highlight = () => onHighlight(location.id)
  const clearHighlight = () => onHighlight(null)

  // The menu sits beside the card's button because a button may not contain another one. The
  // highlight attribute is dropped when false, so a style can test for its mere presence.
  return (
    <li ref={ref} className={styles.item} data-highlighted={isHighlighted || undefined}>
      <button
        type="button"
        className={cx(styles.card, location.isHidden && styles.hidden)}
        onClick={onOpen}
        onMouseEnter={highlight}
        onMouseLeave={clearHighlight}
        onFocus={highlight}
        onBlur={clearHighlight}
      >
        <LocationPreview location={location} className={styles.picture} />
        <LocationBadges location={location} className={styles.badges} />
        <span className={styles.text}>
          <span className={styles.name}>{location.name}</span>
          {location.note && <span className={styles.note}>{location.note}</span>}
        </span>
      </button>
      {menuItems && (
        <div className={styles.menu}>
          <Menu items={menuItems} position="bottom-end">
            <IconButton variant="secondary" size="xs" icon={<IconMore />} aria-label={t('locations.actionsMenu')} />
          </Menu>
        </div>
      )}
    </li>
  )
}
