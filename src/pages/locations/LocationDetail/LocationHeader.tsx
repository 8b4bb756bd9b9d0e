/*
 * Renders the head of a location's page: preview, buttons, name, badges and note. Managers get a
 * menu with editing, map replacement and the rules page; everyone else gets a plain button to the
 * rules. Editing and replacing are only reported to the parent, which owns the dialogs, while the
 * links navigate from here.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import type { MapLocation } from '@/api/records/location'
import { Button } from '@/components/Button/Button'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconBook } from '@/components/icons/IconBook'
import { IconChevron } from '@/components/icons/IconChevron'
import { IconMore } from '@/components/icons/IconMore'
import { Menu } from '@/components/Menu/Menu'
import { Typography } from '@/components/Typography/Typography'
import { ROUTES } from '@/utils/routes'
import { LocationBadges } from '../location/LocationBadges'
import { LocationPreview } from '../location/LocationPreview'
import styles from './LocationHeader.module.css'

interface LocationHeaderProps {
  location: MapLocation
  /**
   * Chooses between menu and button here; it does not guard the callbacks themselves.
   */
  canManage: boolean
  onEdit: () => void
  onReplaceMap: () => void
}

export function LocationHeader({ location, canManage, onEdit, onReplaceMap }: LocationHeaderProps) {
  const { t } = useTranslation()
  const navigate = useNavigate()
  // Shared by the menu entry and the plain button, so both lead to the same route. The void
  // discards what navigate returns, which may be a promise.
  const openRules = () => void navigate(ROUTES.LOCATION_RULES)
  // Replacing needs a map to replace: with one the menu has three entries, without one two.
  const menuItems = [
    { label: t('locations.editLocationMenu'), onClick: onEdit },
    ...(location.mapImageUrl ? [{ label: t('locations.replaceMap'), onClick: onReplaceMap }] : []),
    { label: t('locations.rulesPage'), onClick: openRules },
  ]

  return (
    <div className={styles.header}>
      <LocationPreview location={location} className={styles.picture} />
      <div className={styles.buttons}>
        <BackToWorldMap />
        {canManage ? (
          <Menu items={menuItems} position="bottom-end">
            <IconButton variant="secondary" size="s" icon={<IconMore />} aria-label={t('locations.actionsMenu')} />
          </Menu>
        ) : (
          <Button size="s" variant="secondary" startIcon={<IconBook />} onClick={openRules}>
            {t('locations.rulesViewButton')}
          </Button>
        )}
      </div>
      <Typography tag="h1" type="2xl-strong">
        {location.name}
      </Typography>
      <LocationBadges location={location} />
      {location.note && <p className={styles.note}>{location.note}</p>}
    </div>
  )
}

/**
 * Exported because the page for a missing location offers it too. It goes to the fixed locations
 * route and not one step back in the history, so it also works for someone who opened the page
 * from a direct link.
 */
export function BackToWorldMap() {
  const { t } = useTranslation()
  const navigate = useNavigate()
  return (
    <Button
      size="s"
      variant="secondary"
      startIcon={<IconChevron direction="left" />}
      onClick={() => void navigate(ROUTES.LOCATIONS)}
    >
      {t('locations.worldMapShort')}
    </Button>
  )
}
