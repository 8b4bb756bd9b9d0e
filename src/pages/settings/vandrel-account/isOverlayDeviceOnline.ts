/*
 * Tells whether a device was seen less than HOUR_MS before the given moment; a gap of exactly
 * HOUR_MS is too long, and a device without a time is offline.
 */
import { HOUR_MS, parseDate } from '@/utils/dates'

export function isOverlayDeviceOnline(lastSeenAt: string | null | undefined, now: number): boolean {
  const seen = lastSeenAt ? parseDate(lastSeenAt) : null
  return seen !== null && now - seen.getTime() < HOUR_MS
}
