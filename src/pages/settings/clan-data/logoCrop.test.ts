/*
 * Pins down the crop arithmetic at its edges: the 2:1 tolerance, centring, clamping and output
 * size.
 */
import { expect, test } from 'vitest'
import { cropOutputSize, cropRectangle, initialCrop, isTwoToOne, normaliseCrop } from './logoCrop'

test.each([
  [199, 100, true],
  [201, 100, true],
  [202, 100, false],
  [200, 101, false],
  [0, 0, false],
])('%i × %i counts as 2:1: %s', (width, height, passes) => expect(isTwoToOne({ width, height })).toBe(passes))

// In the second row the widest 2:1 area of 300 × 100 is 200 wide; zoom 2 halves it to 100 × 50,
// centred on (150, 50).
test.each([
  [{ width: 300, height: 100 }, 1, { x: 50, y: 0, width: 200, height: 100 }],
  [{ width: 300, height: 100 }, 2, { x: 100, y: 25, width: 100, height: 50 }],
  [{ width: 100, height: 300 }, 1, { x: 0, y: 125, width: 100, height: 50 }],
])('the centred crop of %o at zoom %i', (picture, zoom, rectangle) =>
  expect(cropRectangle(picture, { ...initialCrop(picture), zoom })).toEqual(rectangle),
)

// Zoom 20 is cut to 8, so the crop is 20 × 10 and its centre cannot come nearer to an edge than 10
// across or 5 down.
test('a crop stays inside the picture and the zoom range', () => {
  expect(normaliseCrop({ width: 160, height: 160 }, { centerX: -50, centerY: 999, zoom: 20 })).toEqual({
    centerX: 10,
    centerY: 155,
    zoom: 8,
  })
})

test.each([
  [0.2, 1],
  [12.5, 13],
  [900, 256],
])('a crop %d high is encoded %i high', (cropHeight, height) =>
  expect(cropOutputSize({ width: cropHeight * 2, height: cropHeight })).toEqual({ width: height * 2, height }),
)
