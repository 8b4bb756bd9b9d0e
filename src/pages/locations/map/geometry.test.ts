/*
 * Checks the conversion between stored points and map positions, and the point limit for freehand
 * strokes.
 */
import { expect, test } from 'vitest'
import { fromMapLatLng, toMapLatLng } from './coordinates'
import { simplifyStroke } from './geometry'

test('points count from the top, the map from the bottom, and the margin lands on the edge', () => {
  const picture = { width: 1000, height: 700 }
  expect(toMapLatLng([0.5, 0.25], picture)).toEqual({ lat: 525, lng: 500 })
  // 900 lies above the 700-pixel picture, so y is clamped to 0, while 0.123456 is rounded to five
  // decimals.
  expect(fromMapLatLng({ lat: 900, lng: 123.456 }, picture)).toEqual([0.12346, 0])
})

test('a long, shaky stroke keeps at most 100 points', () => {
  // The 9-unit jitter exceeds the starting tolerance, so the simplification has to raise it.
  const stroke = Array.from({ length: 500 }, (_, step) => ({
    lat: 200 * Math.sin(step / 40) + (step % 2) * 9,
    lng: step * 5,
  }))
  const { length } = simplifyStroke(stroke, 0)
  expect(length).toBeGreaterThan(3)
  expect(length).toBeLessThanOrEqual(100)
})
