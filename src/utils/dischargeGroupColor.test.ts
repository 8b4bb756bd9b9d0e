/*
 * Checks the palette lookup and the text contrast together, so each row's background is tested as
 * a result and then as an input.
 */
import { expect, test } from 'vitest'
import { contrastTextColor, dischargeGroupColor } from './dischargeGroupColor'

test.each([
  [2, '#F5A524', '#000000'],
  [3, '#30A46C', '#ffffff'],
  [9, '#E5484D', '#ffffff'],
  [4, '#EEEEEE', '#000000'],
  [5, 'yellow', '#ffffff'],
])('group %i is %s with %s text', (group, background, text) => {
  expect(dischargeGroupColor({ 4: '#EEEEEE', 5: 'yellow' }, group)).toBe(background)
  expect(contrastTextColor(background)).toBe(text)
})
