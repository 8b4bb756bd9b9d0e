import { expect, test } from 'vitest'
import { computeAnchoredPosition, type AnchoredPosition, type PlacementOptions } from './anchoredPosition'

const VIEWPORT = { width: 1000, height: 600 }
const LAYER = { width: 200, height: 200 }

type Case = [
  string,
  { top: number; left: number; height?: number },
  Partial<PlacementOptions>,
  Partial<AnchoredPosition>,
]

test.each<Case>([
  ['stands below its anchor', { top: 100, left: 100 }, {}, { top: 134, left: 100, shift: 0, width: undefined }],
  ['aligns trailing edges', { top: 100, left: 400 }, { placement: 'bottom-end' }, { left: 380 }],
  ['flips up near the bottom', { top: 520, left: 100 }, {}, { placement: 'top-start', top: 316 }],
  [
    'is pushed up when it may not flip',
    { top: 520, left: 100 },
    { flip: false },
    { placement: 'bottom-start', top: 392 },
  ],
  ['keeps its side on a tie', { top: 150, left: 100, height: 300 }, {}, { placement: 'bottom-start' }],
  [
    'flips sideways',
    { top: 100, left: 700 },
    { placement: 'right-start' },
    { placement: 'left-start', left: 496, top: 100 },
  ],
  ['reports the shift at an edge', { top: 300, left: 820 }, { placement: 'top' }, { left: 792, shift: -18 }],
  ['takes the least width', { top: 100, left: 100 }, { matchAnchorWidth: 240 }, { width: 240 }],
  ['takes the anchor width', { top: 100, left: 100 }, { matchAnchorWidth: true }, { width: 180 }],
  ['notices an anchor scrolled away', { top: -30, left: 100 }, {}, { anchorVisible: false }],
])('a layer %s', (_name, anchor, options, expected) => {
  const position = computeAnchoredPosition({ width: 180, height: 30, ...anchor }, LAYER, VIEWPORT, {
    placement: 'bottom-start',
    offset: 4,
    flip: true,
    matchAnchorWidth: false,
    ...options,
  })
  expect(position).toMatchObject(expected)
})
