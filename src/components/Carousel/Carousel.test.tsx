/*
 * Seven slides at the default three per page make three pages. ArrowLeft wraps from the first to
 * the third, the pointer holds it there for a full interval, and after it leaves the timer wraps
 * to the first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { Carousel } from './Carousel'

test('advances by itself except under the pointer, and wraps both ways', () => {
  vi.useFakeTimers()
  // Runs even when an assertion fails, so fake timers do not leak into later tests.
  onTestFinished(() => void vi.useRealTimers())
  render(<Carousel>{['a', 'b', 'c', 'd', 'e', 'f', 'g']}</Carousel>)
  const carousel = screen.getByRole('region')
  const expectPage = (page: number) =>
    expect(screen.getByRole('button', { current: true })).toHaveAccessibleName(`Go to page ${page}`)

  fireEvent.keyDown(carousel, { key: 'ArrowLeft' })
  fireEvent.mouseEnter(carousel)
  act(() => vi.advanceTimersByTime(5000))
  expectPage(3)

  fireEvent.mouseLeave(carousel)
  act(() => vi.advanceTimersByTime(5000))
  expectPage(1)
})
