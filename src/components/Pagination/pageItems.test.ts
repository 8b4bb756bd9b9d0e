import { expect, test } from 'vitest'
import { pageItems } from './pageItems'

// An ellipsis is written as the page it jumps to, in brackets.
test.each([
  [1, 7, 1, '1 2 3 4 5 6 7'],
  [1, 8, 1, '1 2 3 4 5 (6) 8'],
  [4, 20, 1, '1 (2) 3 4 5 (12) 20'],
  [17, 20, 1, '1 (8) 16 17 18 (19) 20'],
  [20, 20, 1, '1 (8) 16 17 18 19 20'],
  [15, 30, 2, '1 (7) 13 14 15 16 17 (23) 30'],
])('page %i of %i with %i siblings', (current, total, siblings, shown) => {
  const items = pageItems(current, total, siblings)
  expect(items.map(({ page, isEllipsis }) => (isEllipsis ? `(${page})` : page)).join(' ')).toBe(shown)
})
