/*
 * Drives the accordion by keyboard alone and checks the ids in the last `onChange` call. With
 * `expanded` held at `['c']` the open list never changes, so the third Enter closes `c` and
 * reports `[]`. The final ArrowDown finds no further header, so focus stays on `c`.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { expect, test, vi } from 'vitest'
import { Accordion } from './Accordion'

const items = ['a', 'b', 'c'].map((id) => ({ id, title: id, content: null }))

test.each([
  [{}, ['c']],
  [{ allowMultiple: true }, ['a', 'b', 'c']],
  [{ allowMultiple: true, maxExpanded: 2 }, ['b', 'c']],
  [{ allowMultiple: true, expanded: ['c'] }, []],
])('toggling each section by keyboard with %o', async (settings, open) => {
  const onChange = vi.fn()
  render(<Accordion items={items} onChange={onChange} {...settings} />)
  await userEvent.keyboard('{Tab}{Enter}{ArrowDown}{Enter}{ArrowDown}{Enter}{ArrowDown}')
  expect(onChange).toHaveBeenLastCalledWith(open)
  expect(screen.getByRole('button', { name: 'c' })).toHaveFocus()
})
