/*
 * Tests the month grid as a plain function and the field through what a user meets: the text in
 * the box, the day buttons and the focus. Days are found by their full name, since a bare number
 * may occur twice in one grid.
 */
import { render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { monthGrid, type DayLimits } from './calendar'
import { DatepickerField, type DateRange } from './DatepickerField'

const button = (name: string) => screen.getByRole('button', { name })
const box = () => screen.getByRole('combobox')

// February 2026 starts on a Sunday and fills exactly four weeks. March 2025 starts on a Saturday,
// so 6 + 31 = 37 days need six weeks, from 23 February. January 2025 starts on a Wednesday: 3 + 31
// = 34 gives five, from 29 December.
test.each([
  [new Date(2026, 1, 10), 28, 1],
  [new Date(2025, 2, 31), 42, 23],
  [new Date(2025, 0, 1), 35, 29],
])('the grid of %s has %i cells and starts on day %i', (view, length, firstDay) => {
  expect(monthGrid(view)).toHaveLength(length)
  expect(monthGrid(view)[0]?.day).toBe(firstDay)
})

test('a later and then an earlier day give an ordered range', async () => {
  // The field does not keep its value, so this owner must. It begins with a complete range, which
  // the first click replaces instead of extending.
  function Period() {
    const [value, setValue] = useState<DateRange>({ start: new Date(2025, 2, 1), end: new Date(2025, 2, 2) })
    return <DatepickerField range value={value} onChange={setValue} />
  }
  render(<Period />)
  await userEvent.click(box())
  await userEvent.click(button('12 March 2025'))
  expect(box()).toHaveValue('12/03/2025 - ...')
  await userEvent.click(button('5 March 2025'))
  expect(box()).toHaveValue('05/03/2025 - 12/03/2025')
  expect(screen.queryByRole('dialog')).toBeNull()
})

// The 15th is a Saturday. Right and Down give 16 and 23; Home goes to Sunday the 9th; PageDown
// keeps the 15th, and End then goes to Saturday 19 April.
test.each([
  ['{ArrowRight}{ArrowDown}', '23 March 2025'],
  ['{ArrowUp}{ArrowUp}{ArrowUp}', '22 February 2025'],
  ['{Home}{ArrowLeft}', '8 March 2025'],
  ['{PageDown}{End}', '19 April 2025'],
  ['{Shift>}{PageUp}{/Shift}', '15 March 2024'],
])('from 15 March 2025 the keys %s lead to %s, the one day that Tab stops at', async (keys, day) => {
  render(<DatepickerField value={new Date(2025, 2, 15)} />)
  await userEvent.click(box())
  await userEvent.keyboard('{ArrowDown}')
  // Focus reaches the day only in a later animation frame, so the test has to wait before sending
  // more keys.
  await waitFor(() => expect(button('15 March 2025')).toHaveFocus())
  await userEvent.keyboard(keys)
  expect(button(day)).toHaveFocus()
  await userEvent.tab()
  expect(button('Today')).toHaveFocus()
})

test('the keys pass over the days that cannot be chosen', async () => {
  // Outside range mode these are the only days that may be chosen. From the 12th, Left skips to
  // the 3rd; a month later 3 April is not allowed, so focus lands on the 2nd, and no later day is
  // left to move to.
  const days = new Set(['2025-03-03', '2025-03-12', '2025-04-02'])
  render(<DatepickerField value={new Date(2025, 2, 12)} highlightedDates={days} />)
  await userEvent.click(box())
  await userEvent.keyboard('{ArrowDown}')
  await waitFor(() => expect(button('12 March 2025')).toHaveFocus())
  await userEvent.keyboard('{ArrowLeft}')
  expect(button('3 March 2025')).toHaveFocus()
  await userEvent.keyboard('{PageDown}')
  expect(button('2 April 2025')).toHaveFocus()
  await userEvent.keyboard('{ArrowRight}{End}')
  expect(button('2 April 2025')).toHaveFocus()
})

test('the limits ignore the time of day, and each month shown is reported', async () => {
  const onMonthChange = vi.fn()
  // The grid's 31 March is midnight, earlier than this 18:00 limit, yet it stays enabled because
  // whole days are compared.
  const day = new Date(2025, 2, 31, 18)
  render(<DatepickerField value={day} minDate={day} maxDate={day} onMonthChange={onMonthChange} />)
  await userEvent.click(box())
  expect(button('30 March 2025')).toBeDisabled()
  expect(button('31 March 2025')).toBeEnabled()
  expect(button('1 April 2025')).toBeDisabled()
  // The step goes to 1 April. Keeping the day would overflow, as 31 April becomes 1 May.
  await userEvent.click(button('Next month'))
  expect(onMonthChange.mock.calls).toEqual([[new Date(2025, 2, 1)], [new Date(2025, 3, 1)]])
})

test.each<[DayLimits, boolean]>([
  [{}, false],
  [{ minDate: new Date(2999, 0, 1) }, true],
  [{ maxDate: new Date(2000, 0, 1) }, true],
  [{ highlightedDates: new Set(['2000-01-01']) }, true],
])('Today obeys %j', async (limits, disabled) => {
  render(<DatepickerField {...limits} />)
  await userEvent.click(box())
  expect(button('Today')).toHaveProperty('disabled', disabled)
})
