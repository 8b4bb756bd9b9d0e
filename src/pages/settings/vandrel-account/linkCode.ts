import type { OverlayDevice } from '@/api/overlayLink'

export interface PendingLinkCode {
  code: string
  /** By this device's clock, in milliseconds. */
  expiresAt: number
  /** The devices that were linked before. Absent until the list has been read once. */
  knownIds?: OverlayDevice['id'][]
}

export const formatLinkCode = (code: string) => `${code.slice(0, 4)}-${code.slice(4)}`

/** What becomes of a code given the latest list: the same object while it waits, nothing once it is spent or expired. */
export function advanceLinkCode(
  pending: PendingLinkCode,
  devices: readonly Pick<OverlayDevice, 'id'>[] | undefined,
  now: number,
): PendingLinkCode | undefined {
  if (pending.expiresAt <= now) return undefined
  if (!devices) return pending
  const { knownIds } = pending
  if (!knownIds) return { ...pending, knownIds: devices.map(({ id }) => id) }
  return devices.every(({ id }) => knownIds.includes(id)) ? pending : undefined
}
