/*
 * Types into TimeField the way a user would and checks both what the input shows and what the
 * parent holds. Start plays the parent: it keeps the value in state and prints it in an output
 * element, whose implicit role is status. The Enter test goes through a real Form instead, and the
 * last table calls the rounding rule directly.
 */
import { render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { BoundTimeField } from '@/components/form/BoundTimeField'
import { Form } from '@/components/form/Form'
import { TimeField } from './TimeField'
import { roundMinutesToStep } from './timeRules'

function Start({ initial = '' }) {
  const [value, setValue] = useState(initial)
  return (
    <>
      <TimeField value={value} onChange={setValue} />
      <output>{value}</output>
    </>
  )
}
const input = () => screen.getByRole('combobox')

test.each([
  ['0930', '09:30'],
  ['19301', '19:30'],
  ['7:05', '07:05'],
  ['25:00', '12:00'],
  ['9:7', '12:00'],
  ['{Backspace}', ''],
])('typing %s over 12:00 leaves "%s"', async (keys, time) => {
  // The old time is the fallback: "25:00" and "9:7" never become a time, so Tab brings 12:00 back,
  // while an emptied input stays empty.
  render(<Start initial="12:00" />)
  await userEvent.tripleClick(input())
  await userEvent.keyboard(`${keys}{Tab}`)
  expect(input()).toHaveValue(time)
  expect(screen.getByRole('status').textContent).toBe(time)
})

test.each([
  [0, 2, '18', '18:30'],
  [0, 2, '25', '14:30'],
  [0, 0, '18', '18:30'],
  [3, 3, '45', '14:45'],
  [2, 2, '{Backspace}8', '18:30'],
  [3, 3, '{Backspace}{Backspace}5', '15:30'],
  [2, 2, '{Delete}{Delete}5', '14:50'],
  [0, 1, '{Delete}', '04:30'],
])('with %i to %i of 14:30 selected, typing %s leaves %s', async (start, end, keys, time) => {
  render(<Start initial="14:30" />)
  // In the "25" row the field reports 02:30 after the first key, yet Tab restores 14:30. With the
  // caret at 0, "18" passes through "114:30", cut to "11:30", and "181:30", cut to "18:30".
  await userEvent.type(input(), `${keys}{Tab}`, { initialSelectionStart: start, initialSelectionEnd: end })
  expect(input()).toHaveValue(time)
  expect(screen.getByRole('status').textContent).toBe(time)
})

test('Enter sends no time that was only passed on the way to an impossible one', async () => {
  const onSubmit = vi.fn()
  render(
    <Form initialValues={{ at: '14:30' }} onSubmit={onSubmit}>
      <BoundTimeField<{ at: string }> name="at" />
    </Form>,
  )
  await userEvent.type(input(), '25{Enter}', { initialSelectionStart: 0, initialSelectionEnd: 2 })
  expect(onSubmit).toHaveBeenCalledWith({ at: '14:30' }, expect.anything())
  expect(input()).toHaveValue('14:30')
})

test('the keyboard picks an hour and a minute, and returns to the input without opening the panel again', async () => {
  render(<Start initial="00:07" />)
  // Minute 07 is rounded to the chosen option 05, so picking hour 23 gives 23:05 and not 23:07.
  await userEvent.type(input(), '{ArrowDown}')
  await waitFor(() => expect(screen.getByRole('option', { name: '00', selected: true })).toHaveFocus())
  await userEvent.keyboard('{ArrowUp}{Enter}')
  expect(input()).toHaveValue('23:05')
  await userEvent.keyboard('{End}{Enter}')
  expect(input()).toHaveValue('23:55')
  expect(input()).toHaveFocus()
  expect(input()).toHaveAttribute('aria-expanded', 'false')
})

// 58 / 5 rounds to 12, which would be minute 60; the cap of 11 steps makes it 55.
test.each([
  ['03', 5, '05'],
  ['58', 5, '55'],
  ['59', 7, '56'],
  ['x', 5, '00'],
])('%s minutes in steps of %i are %s', (minutes, step, rounded) =>
  expect(roundMinutesToStep(minutes, step)).toBe(rounded),
)
