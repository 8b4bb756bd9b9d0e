/*
 * Reads each featured grid as a string of cells, `x` for a person and `?` for a vacancy. Those
 * cases all start with an empty slot that must not count: nine people still give seven cells and
 * two hidden.
 */
import { expect, test } from 'vitest'
import { arrangeFeatured, arrangeInLine } from './arrange'

const people = (count: number) => Array.from({ length: count }, () => ({ text: 'x' }))

test.each([
  [0, '????', 0, 0],
  [2, 'xx', 2, 0],
  [3, 'xxx??', 1, 0],
  [6, 'xxxxxx??', 0, 0],
  [8, 'xxxxxxxx', 0, 0],
  [9, 'xxxxxxx', 0, 2],
])('the featured grid of %i people', (count, cells, large, hidden) => {
  const { shown, largeCount, overflow } = arrangeFeatured([{ placeholder: true }, ...people(count)])
  expect([shown.map((item) => item.text).join(''), largeCount, overflow.length]).toEqual([cells, large, hidden])
})

test('empty slots are not counted in "+N"', () => {
  expect(arrangeInLine([...people(5), { placeholder: true }], 4).overflow).toHaveLength(1)
})
