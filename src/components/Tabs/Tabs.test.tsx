/*
 * Checks that a key pressed in the tab bar reports the tab it leads to exactly once and focuses
 * it.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { expect, test, vi } from 'vitest'
import { Tabs } from './Tabs'

/**
 * `b` is disabled, so ArrowRight from `a` has to reach `c`.
 */
const items = ['a', 'b', 'c', 'd'].map((value) => ({ value, label: value, disabled: value === 'b' }))

test.each([
  ['a', 'ArrowRight', 'c'],
  ['d', 'ArrowDown', 'a'],
  ['a', 'ArrowLeft', 'd'],
  ['d', 'Home', 'a'],
  ['gone', 'End', 'd'],
])('from %s, %s chooses and focuses %s', async (value, key, reached) => {
  const onChange = vi.fn()
  render(<Tabs items={items} value={value} onChange={onChange} />)
  await userEvent.keyboard(`{Tab}{${key}}`)
  expect(onChange.mock.calls).toEqual([[reached]])
  expect(screen.getByRole('tab', { name: reached })).toHaveFocus()
})
