/*
 * Covers the grouping of thousands as a plain function, and the cleaning of pasted amounts through
 * the rendered input.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { expect, test, vi } from 'vitest'
import { groupThousands } from './amountText'
import { CombinedSelect } from './CombinedSelect'

// Decimals are not grouped, and a text without digits shows as nothing.
test.each([
  ['1234567.8912', '1 234 567.8912'],
  ['-1234', '-1 234'],
  ['100', '100'],
  ['adena', ''],
])('%s shows as "%s"', (text, shown) => expect(groupThousands(text)).toBe(shown))

// "1e3" loses its letter instead of being read as 1000, and a decimal comma is handed over as a
// point.
test.each([
  ['1e3', '13'],
  ['12 345', '12345'],
  ['1 500 000,50', '1500000.50'],
])('pasting "%s" hands over %s, the number shown', async (pasted, handed) => {
  const onInputChange = vi.fn()
  render(<CombinedSelect formatNumber options={[]} inputValue="" onInputChange={onInputChange} />)
  await userEvent.click(screen.getByRole('textbox'))
  await userEvent.paste(pasted)
  expect(onInputChange).toHaveBeenCalledExactlyOnceWith(handed)
})
