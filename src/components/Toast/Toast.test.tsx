/*
 * Runs toasts through the real provider under fake timers, from appearing through leaving to
 * removal.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { ToastProvider } from './ToastProvider'
import { useToast, type ShowToast } from './useToast'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const advance = (ms: number) => act(() => void vi.advanceTimersByTime(ms))
/**
 * Counts toasts that are leaving as well, since they stay in the stack until they are removed.
 */
const shownCount = () => screen.getByRole('status').childElementCount

function mountToasts(): ShowToast {
  const { result } = renderHook(useToast, { wrapper: ToastProvider })
  return (...toast) => act(() => result.current.showToast(...toast))
}

test('a notice already on screen is not repeated until it starts leaving', () => {
  const show = mountToasts()
  show('danger', 'Failed')
  show('danger', 'Failed')
  expect(shownCount()).toBe(1)
  // The first toast is now leaving but still mounted, so an equal notice is let in and the count
  // is 2. After 200 ms more only the newer one is left.
  advance(5000)
  show('danger', 'Failed')
  expect(shownCount()).toBe(2)
  advance(200)
  expect(shownCount()).toBe(1)
  // A different title makes it a different notice.
  show('danger', 'Failed', { title: 'Upload' })
  expect(shownCount()).toBe(2)
})

test('a toast without a duration waits for its close button', () => {
  mountToasts()('info', 'Stay', { duration: 0 })
  advance(60_000)
  fireEvent.click(screen.getByRole('button', { name: 'Close' }))
  // The click only starts the leaving; removal takes these 200 ms.
  advance(200)
  expect(shownCount()).toBe(0)
})
