/*
 * Types keys into an empty field and compares its text twice: while it still has focus, and after
 * Tab, when bounds and decimals have been applied.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { NumberField, type NumberFieldProps } from './NumberField'

/**
 * Keeps the value as an owner would, so that what `onChange` reports comes back as the prop that
 * leaving the field settles.
 */
function Amount(props: Partial<NumberFieldProps>) {
  const [value, setValue] = useState<number>()
  return <NumberField {...props} value={value} onChange={setValue} />
}

// With `max` 100, typing 250 shows 250 until the field is left, then 100.
test.each<[string, Partial<NumberFieldProps>, string, string]>([
  ['12a', {}, '12', '12'],
  ['007', {}, '007', '7'],
  ['-', {}, '-', ''],
  ['250', { max: 100 }, '250', '100'],
  ['1.26', { step: 0.1 }, '1.26', '1.3'],
  ['1,26', { step: 0.1 }, '1,26', '1.3'],
  ['1,26{Enter}', { step: 0.1 }, '1.3', '1.3'],
  ['1,250', { max: 100, step: 0.01 }, '1,250', '1.25'],
  ['1{ArrowUp}', { step: 0.25 }, '1.25', '1.25'],
  ['{ArrowUp}', { min: 1 }, '2', '2'],
  ['0.2{ArrowUp}', { step: 0.1 }, '0.3', '0.3'],
])('typing %s with %j shows %s, and %s once left', async (keys, props, typed, left) => {
  render(<Amount {...props} />)
  const input = screen.getByRole('textbox')
  await userEvent.type(input, keys)
  expect(input).toHaveValue(typed)
  await userEvent.tab()
  expect(input).toHaveValue(left)
})
