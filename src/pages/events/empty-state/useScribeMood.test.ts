/*
 * Runs the mood hook on fake timers, poking it at a fixed gap and checking the mood after each
 * poke and after the last wait.
 */
import { act, renderHook } from '@testing-library/react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { useScribeMood } from './useScribeMood'

// A gap of 1000 outruns both timers, 5000 lets the scribe doze but keeps the count, and 9000 also
// clears the count, so the second poke startles again.
test.each([
  [1000, ['startled', 'yawn', 'annoyed', 'angry', 'sulk', 'sulk'], 'sulk'],
  [5000, ['startled', 'yawn'], 'sleep'],
  [9000, ['startled', 'startled'], 'sleep'],
])('pokes %i ms apart', (gap, moods, lastMood) => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const { result } = renderHook(useScribeMood)
  for (const mood of moods) {
    act(() => result.current.poke())
    expect(result.current.mood).toBe(mood)
    act(() => void vi.advanceTimersByTime(gap))
  }
  expect(result.current.mood).toBe(lastMood)
})
