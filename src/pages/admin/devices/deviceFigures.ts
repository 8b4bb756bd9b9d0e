/*
 * Computes the counts for the tiles and the clan choices for the filter, both from a plain list of
 * devices.
 */
import type { TenantDevice } from '@/api/records/tenant'
import { isOverlayDeviceOnline } from '@/pages/settings/vandrel-account/isOverlayDeviceOnline'
import { DAY_MS, toDate } from '@/utils/dates'

/** Devices of deleted accounts cannot be told apart by owner, so each counts as a player of its own. */
const playerKey = ({ id, clan, user }: TenantDevice) => `${clan.slug}:${user ? user.id : `device-${id}`}`

export function deviceFigures(devices: readonly TenantDevice[], now: number) {
  // The limit is exclusive, and devices never seen are left out.
  const seenWithin = (span: number) =>
    devices.filter(({ lastSeenAt }) => lastSeenAt && now - toDate(lastSeenAt).getTime() < span).length
  // The spans overlap: a device seen two hours ago counts for both day and week.
  return {
    devices: devices.length,
    players: new Set(devices.map(playerKey)).size,
    online: devices.filter(({ lastSeenAt }) => isOverlayDeviceOnline(lastSeenAt, now)).length,
    day: seenWithin(DAY_MS),
    week: seenWithin(7 * DAY_MS),
  }
}

/**
 * The map keeps one entry per slug, with the last name seen, and the options are sorted by name.
 */
export function clanOptions(devices: readonly TenantDevice[]) {
  const names = new Map(devices.map(({ clan }) => [clan.slug, clan.name]))
  return [...names].map(([value, label]) => ({ value, label })).toSorted((a, b) => a.label.localeCompare(b.label))
}
