/*
 * Runs each typed text through both parsers: '24 px' passes as icon size and width, '12' only as
 * an icon size.
 */
import { expect, test } from 'vitest'
import { parseIconSize, parseWidth } from './typedSize'

test.each([
  ['320', undefined, '320px'],
  ['50 %', undefined, '50%'],
  ['24 px', 24, '24px'],
  ['24PX', undefined, undefined],
  ['12', 12, undefined],
  ['101%', undefined, undefined],
])('typed size %s', (typed, iconSize, width) => {
  expect([parseIconSize(typed), parseWidth(typed)]).toEqual([iconSize, width])
})
