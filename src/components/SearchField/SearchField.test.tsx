/*
 * Checks with fake timers that SearchField waits for a pause in typing and that its clear button
 * does not wait.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { SearchField } from './SearchField'

test('reports once per pause; clearing reports at once and cancels what was pending', () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const onChange = vi.fn()
  render(<SearchField debounce={250} onChange={onChange} />)
  const type = (value: string) => fireEvent.change(screen.getByRole('searchbox'), { target: { value } })

  type('a')
  type('ab')
  vi.advanceTimersByTime(250)
  type('abc')
  fireEvent.click(screen.getByRole('button', { name: 'Clear search' }))
  vi.advanceTimersByTime(250)
  // "a" gives way to "ab" within its 250 ms, and "abc" is still pending when the click cancels it.
  expect(onChange.mock.calls).toEqual([['ab'], ['']])
})
