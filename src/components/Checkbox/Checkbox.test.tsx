/*
 * Presses a checkbox that has no change handler and checks that its mixed state survives the
 * click.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { Checkbox } from './Checkbox'

test('a partial box whose owner keeps it so looks the same after a press', () => {
  render(<Checkbox indeterminate label="All" />)
  fireEvent.click(screen.getByRole('checkbox'))
  expect(screen.getByRole('checkbox')).toBePartiallyChecked()
})
