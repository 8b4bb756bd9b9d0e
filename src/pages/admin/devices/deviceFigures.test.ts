/*
 * Checks the figures at the edges of their time spans against a fixed moment, so the result
 * doesn't depend on the clock.
 */
import { expect, test } from 'vitest'
import type { TenantDevice } from '@/api/records/tenant'
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/utils/dates'
import { deviceFigures } from './deviceFigures'

const NOW = Date.UTC(2025, 5, 1)

/**
 * Takes the age of the last sign of life in milliseconds, with null for a device never seen.
 */
const device = (id: number, userId: number | null, seenAgo: number | null): TenantDevice => ({
  id,
  deviceName: 'PC',
  os: null,
  createdAt: '2025-01-01',
  lastSeenAt: seenAgo === null ? null : new Date(NOW - seenAgo).toISOString(),
  clan: { slug: 'demo', name: 'Demo' },
  user: userId === null ? null : { id: userId, role: 'MEMBER', nickname: 'Wren' },
})

test('a player with two devices counts once, and each device of a deleted account as another', () => {
  // The device seen exactly a day ago misses the day but counts for the week.
  const devices = [device(1, 3, 59 * MINUTE_MS), device(2, 3, HOUR_MS), device(3, null, DAY_MS), device(4, null, null)]
  expect(deviceFigures(devices, NOW)).toEqual({ devices: 4, players: 3, online: 1, day: 2, week: 3 })
})
