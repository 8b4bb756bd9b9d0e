/*
 * Builds the actions menu for one row of the spot list from the user's rights and the claims
 * running now. Some items select the spot together with a workspace task, which opens a dialog or
 * the shape editor; the others select it and act at once.
 */
import { SpotRole } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { MapSpot } from '@/api/records/spot'
import type { MenuItemData } from '@/components/Menu/Menu'
import { canManageClaim } from '../booking/bookingChecks'
import { currentClaim } from '../booking/claims'
import type { SpotTask, Workspace } from './useWorkspace'

interface RowState {
  canReshape: boolean
  isHistoryOpen: boolean
  toggleHistory: () => void
}

/** Every item selects its own row's spot and acts on that, whichever was selected before. */
export function spotMenuItems(
  spot: MapSpot,
  { booker, now, requests, select }: Workspace,
  row: RowState,
  t: TFunction,
): MenuItemData[] {
  const isLeader = booker.canClaimAny
  const farm = currentClaim(spot, now)
  const deff = currentClaim(spot, now, SpotRole.DEFF)

  const task = (label: string, name: SpotTask): MenuItemData => ({ label, onClick: () => select(spot.id, name) })
  const action = (label: string, act: () => void, disabled = false): MenuItemData => ({
    label,
    disabled,
    // Selecting is part of the action: SpotPanel shows the history only in the selected row, so
    // toggling it alone would change nothing visible in a closed one.
    onClick() {
      select(spot.id)
      act()
    },
  })

  // A condition that fails leaves a falsy entry, which the filter at the end removes. The history
  // item has no condition, so the menu is never empty.
  return [
    farm &&
      canManageClaim(booker, farm) &&
      action(t('locations.release'), () => requests.release(spot.id, farm), requests.isBusy),
    deff &&
      canManageClaim(booker, deff) &&
      action(t('locations.releaseDeff'), () => requests.release(spot.id, deff), requests.isBusy),
    farm && isLeader && task(t('locations.reassignMenu'), 'reassign'),
    isLeader && task(t('locations.edit'), 'editing'),
    row.canReshape && spot.points && task(t('locations.editShape'), 'shape'),
    action(t(row.isHistoryOpen ? 'locations.hideHistory' : 'locations.history'), row.toggleHistory),
    isLeader && task(t('locations.remove'), 'delete'),
  ].filter((item) => !!item)
}
