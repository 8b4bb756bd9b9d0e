/*
 * Renders the button that leads from a division to its KM view, with the clan's skills alone or
 * with the party's beside them. In the desktop app the choice goes to `onEnter`; in a browser a
 * compact window is opened instead. Where the choice is made depends on the platform: in that
 * window if picture-in-picture is supported, otherwise in a menu on the button.
 */
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { IconArrowsCollapse } from '@/components/icons/IconArrowsCollapse'
import { IconChevron } from '@/components/icons/IconChevron'
import { Menu } from '@/components/Menu/Menu'
import { openCompactWindow } from '@/pages/skills/compact/openCompactWindow'
import { supportsPictureInPicture } from '@/pages/skills/compact/pictureInPicture'
import { KmViewKind, kmViewPresets } from '@/pages/skills/km/kmViews'
import { isDesktopApp } from '@/store/desktopBridge'
import { buildPath, ROUTES } from '@/utils/routes'

/**
 * Extra window height for the party's part: a preset height of 300 would open at 450 with the
 * party shown.
 */
const PARTY_SECTION_HEIGHT = 150

interface KmEntryProps {
  divisionId: number
  view: KmViewKind
  /** Offers the party's own skills beside the clan's. */
  hasPartyVariant: boolean
  /** On the desktop the page itself turns into the overlay. */
  onEnter: (withPartyWindow: boolean) => void
}

export function KmEntry({ divisionId, view, hasPartyVariant, onEnter }: KmEntryProps) {
  const { t } = useTranslation()
  const labelOf = (withParty: boolean) =>
    t(withParty ? 'division.km_enter.clan_and_party' : 'division.km_enter.clan_only')

  // Takes the variants to offer: `[false, true]` leaves the choice to the window, while a single
  // element means it has already been made.
  function openKmChoiceWindow(variants: boolean[]) {
    const { width, height } = kmViewPresets[view].size
    // The route already carries a `view` parameter, so the party flag below must be appended with
    // `&`.
    const route = `${buildPath(ROUTES.KM_WINDOW, { divisionId })}?view=${view === KmViewKind.CL_WINDOW ? 'cl' : 'pl'}`
    void openCompactWindow({
      width,
      boundsKind: 'clan',
      title: t('division.title'),
      choiceTitle: t('division.km_enter.title'),
      choices: variants.map((withParty) => ({
        label: labelOf(withParty),
        icon: withParty ? 'party' : 'clan',
        hashRoute: withParty ? `${route}&party=1` : route,
        height: withParty ? height + PARTY_SECTION_HEIGHT : height,
      })),
    })
  }

  // Used once the variant is settled, either because there is just one or because the menu item
  // names it.
  const enter = (withParty: boolean) => (isDesktopApp() ? onEnter(withParty) : openKmChoiceWindow([withParty]))
  const button = { size: 's', startIcon: <IconArrowsCollapse />, children: t('division.to_km_window') } as const

  if (!hasPartyVariant) return <Button {...button} onClick={() => enter(false)} />
  // A picture-in-picture window asks for the variant itself.
  if (!isDesktopApp() && supportsPictureInPicture())
    return <Button {...button} onClick={() => openKmChoiceWindow([false, true])} />
  // Reached on the desktop and in browsers without picture-in-picture, where the variant has to be
  // known before entering.
  return (
    <Menu
      position="bottom-end"
      items={[false, true].map((withParty) => ({ label: labelOf(withParty), onClick: () => enter(withParty) }))}
    >
      <Button {...button} endIcon={<IconChevron direction="down" />} />
    </Menu>
  )
}
