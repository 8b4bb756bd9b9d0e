/*
 * Checks the placement arithmetic on one fixed screen, 1920 by 1080 with 40 px taken at the
 * bottom, so the expected numbers can be worked out by hand.
 */
import { expect, test } from 'vitest'
import {
  clampPipPosition,
  countPipResizeSteps,
  defaultPipPosition,
  fitPipWindowSize,
  nextPipResize,
} from './pipPlacement'

const screen = { availLeft: 0, availTop: 0, availWidth: 1920, availHeight: 1040, width: 1920, height: 1080 }

test('a size is found again from the place it opens at', () => {
  const size = { width: 700, height: 320 }
  const position = defaultPipPosition(size, screen)
  // 1220 px are free across and 720 down; the margin is 1% of their sum, cut to 19, and comes off
  // both.
  expect(position).toEqual({ x: 1201, y: 701 })
  expect(fitPipWindowSize(position, screen)).toEqual(size)
})

test.each([
  [
    { x: 1900, y: 1030 },
    { width: 256, height: 94 },
  ],
  [
    { x: 600, y: 100 },
    { width: 1304, height: 94 },
  ],
  [
    { x: 100, y: 300 },
    { width: 256, height: 720 },
  ],
  [
    { x: 0, y: 0 },
    { width: 1536, height: 94 },
  ],
])('a window for %o is %o', (target, size) => expect(fitPipWindowSize(target, screen)).toEqual(size))

test('a position off the screen is brought back', () => {
  expect(clampPipPosition({ x: 5000, y: -20 }, screen)).toEqual({ x: 1664, y: 0 })
})

test('a far target is reached one axis at a time', () => {
  const start = { x: 1500, y: 800, width: 400, height: 200 }
  const target = { ...start, x: 500, y: 300 }
  // Going both ways at once would take 1420 by 740, which is over the area limit of 510,624, so
  // the height stays at its minimum.
  expect(nextPipResize(start, target, screen)).toEqual({ width: 1420, height: 94 })
  // First 1420 by 94, then 256 by 740, then the target's own 400 by 200.
  expect(countPipResizeSteps(start, target, screen)).toBe(3)
  expect(nextPipResize({ ...target, x: 503, width: 397 }, target, screen)).toBeUndefined()
})
