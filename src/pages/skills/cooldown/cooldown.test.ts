/*
 * Checks the cooldown arithmetic against a fixed moment, then the shared clock under fake timers.
 * The table cases pass `NOW` in directly; the clock case has to replace the real time because the
 * hook reads `Date.now()` itself. Real timers return after every test.
 */
import { ClanSkillType } from '@tarnwick/common'
import { act, renderHook } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { availableCount, cooldownProgress, formatCooldown, skillRemainingSeconds, type SkillTimer } from './cooldown'
import { useSkillRemainingSeconds } from './useCooldownClock'

const NOW = Date.UTC(2026, 2, 5, 20)
const at = (offsetMs: number) => new Date(NOW + offsetMs).toISOString()

afterEach(() => {
  vi.useRealTimers()
})

// Seconds round up before formatting: 59.2 s left becomes 60 and reads "1:00". A use 30 s ahead
// would leave 90 s, so the cooldown caps it at 60.
test.each([
  ['never used', 60, null, '0:00'],
  ['59.2 s left', 60, at(-800), '1:00'],
  ['0.2 s left', 60, at(-59_800), '0:01'],
  ['exactly at its ready time', 60, at(-60_000), '0:00'],
  ['used ahead of this clock', 60, at(30_000), '1:00'],
  ['an hour, just used', 3600, at(0), '60:00'],
  ['a broken time', 60, 'soon', '0:00'],
])('%s', (_, cooldown, lastUsedAt, text) => {
  expect(formatCooldown(skillRemainingSeconds({ cooldown, lastUsedAt }, NOW))).toBe(text)
})

test.each([
  [2, at(5000), 2],
  [0, at(5000), 0],
  [0, at(0), 1],
  [0, null, 0],
])('%i charges with the next at %s count as %i', (available, nextReadyAt, count) => {
  expect(availableCount({ type: ClanSkillType.DOD, available, nextReadyAt }, NOW)).toBe(count)
})

test('the veil never exceeds the picture, and a skill without a cooldown has none', () => {
  expect([cooldownProgress(30, 60), cooldownProgress(90, 60), cooldownProgress(30, 0)]).toEqual([0.5, 1, 0])
})

test('the clock redraws only cooling skills, and stops with the last of them', () => {
  vi.useFakeTimers({ now: NOW })
  const useReadySkill = vi.fn(() => useSkillRemainingSeconds({ cooldown: 5, lastUsedAt: at(-60_000) }))
  renderHook(useReadySkill)
  // A ready skill subscribes to nothing, so no interval exists yet.
  expect(vi.getTimerCount()).toBe(0)

  const initialProps: SkillTimer = { cooldown: 2, lastUsedAt: at(0) }
  const cooling = renderHook(useSkillRemainingSeconds, { initialProps })
  const draws = useReadySkill.mock.calls.length
  act(() => void vi.advanceTimersByTime(1000))
  expect(cooling.result.current).toBe(1)
  act(() => void vi.advanceTimersByTime(1000))
  expect(cooling.result.current).toBe(0)
  expect(vi.getTimerCount()).toBe(0)
  expect(useReadySkill).toHaveBeenCalledTimes(draws)

  // No interval runs here, so the clock's stored time stays at 2 s while the real one reaches 100
  // s. The rerender must catch up by itself: 90 + 30 - 100 leaves 20.
  vi.advanceTimersByTime(98_000)
  cooling.rerender({ cooldown: 30, lastUsedAt: at(90_000) })
  expect(cooling.result.current).toBe(20)
})
