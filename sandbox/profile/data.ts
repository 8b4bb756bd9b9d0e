/*
 * Keeps, per clan, the companion devices linked to users and the link codes waiting to be
 * redeemed. The demo clan starts with sample devices, any other clan with none; redeeming a code
 * adds to the same list.
 */
import type { OverlayDevice } from '@/api/overlayLink'
import type { Clan } from '../core/model'
import { slice } from '../core/slice'
import { DAY, HOUR, isoAgo, MINUTE } from '../core/time'
import { isDemo } from '../seed/clans'

export interface StoredDevice extends OverlayDevice {
  id: number
  userId: number
}

const DEMO_DEVICES: [userId: number, deviceName: string, os: string | null, seenAgo: number | null][] = [
  [1, 'ALDRIC-PC', 'Windows 11 Pro', 4 * MINUTE],
  [1, 'Old laptop', 'Windows 10 Home', 9 * DAY],
  [2, 'SERAPHINE-DESK', 'Windows 11 Home', 5 * HOUR],
  [3, 'OWL-NEST', 'Windows 11 Pro', 20 * MINUTE],
  [4, 'DESKTOP-7K2QF', null, null],
]

/**
 * Link dates step back from the row number: the first device was linked 40 days ago, the fifth 40
 * - 4 * 6 = 16.
 */
export const devicesOf = slice((clan: Clan): StoredDevice[] =>
  (isDemo(clan) ? DEMO_DEVICES : []).map(([userId, deviceName, os, seenAgo], index) => ({
    id: index + 1,
    userId,
    deviceName,
    os,
    createdAt: isoAgo((40 - index * 6) * DAY),
    lastSeenAt: seenAgo === null ? null : isoAgo(seenAgo),
  })),
)

/** From a link code that is not yet spent to the user who asked for it. */
export const linkCodesOf = slice((_clan: Clan) => new Map<string, number>())
