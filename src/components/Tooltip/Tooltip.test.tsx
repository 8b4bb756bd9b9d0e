/*
 * Covers the ways a tooltip opens and closes: resting pointer, pointer moving into a portal, tap,
 * and a cursor position given by the host. The cursor hook is mocked to give no position, so that
 * hover and focus alone decide except in the last test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { createPortal } from 'react-dom'
import { afterEach, expect, test, vi } from 'vitest'
import { useOverlayCursor } from '@/hooks/useOverlayCursor'
import { Tooltip } from './Tooltip'

vi.mock('@/hooks/useOverlayCursor', () => ({ useOverlayCursor: vi.fn(() => null) }))
vi.mock('@/store/appScale', () => ({ getAppScale: () => 2 }))

afterEach(() => {
  vi.useRealTimers()
  vi.resetAllMocks()
})

/**
 * Builds a new element on each call, so that rerender really runs Tooltip again.
 */
const tooltip = () => <Tooltip content="Noblesse">icon</Tooltip>

test('it opens for a resting pointer, not for a passing one', () => {
  vi.useFakeTimers()
  render(tooltip())
  fireEvent.mouseOver(screen.getByText('icon'))
  // One millisecond short of the default delay of 200; leaving now cancels the timer.
  act(() => void vi.advanceTimersByTime(199))
  fireEvent.mouseOut(screen.getByText('icon'))
  act(() => void vi.advanceTimersByTime(500))
  expect(screen.queryByRole('tooltip')).toBeNull()
  fireEvent.mouseOver(screen.getByText('icon'))
  act(() => void vi.advanceTimersByTime(200))
  expect(screen.getByRole('tooltip')).toHaveTextContent('Noblesse')
})

test('it closes when the pointer moves on into a menu that its trigger opened', () => {
  render(
    <Tooltip content="Noblesse" delay={0}>
      <span>icon</span>
      {createPortal(<span>menu</span>, document.body)}
    </Tooltip>,
  )
  const [icon, menu] = [screen.getByText('icon'), screen.getByText('menu')]
  fireEvent.mouseOver(icon)
  expect(screen.getByRole('tooltip')).toBeInTheDocument()
  fireEvent.mouseOut(icon, { relatedTarget: menu })
  // The menu is elsewhere in the DOM but bubbles to the holder through React, so this event is
  // what ends the hover.
  fireEvent.mouseOver(menu, { relatedTarget: icon })
  expect(screen.queryByRole('tooltip')).toBeNull()
})

test('after a tap it gives way to the dialog that the tap opened', () => {
  vi.useFakeTimers()
  render(
    <>
      {tooltip()}
      <button>dialog</button>
    </>,
  )
  // With 0 the focus moves before the tooltip opens and must cancel the timer; with 500 it is
  // already open and must close.
  for (const passed of [0, 500]) {
    fireEvent.mouseOver(screen.getByText('icon'))
    fireEvent.click(screen.getByText('icon'))
    act(() => void vi.advanceTimersByTime(passed))
    act(() => screen.getByText('dialog').focus())
    act(() => void vi.advanceTimersByTime(500))
    expect(screen.queryByRole('tooltip')).toBeNull()
    // Gives up the focus so that the second round can move it to the button again.
    act(() => screen.getByText('dialog').blur())
    fireEvent.mouseOut(screen.getByText('icon'))
  }
})

test("it follows the host's cursor, divided by the app scale", () => {
  const { rerender } = render(tooltip())
  // The box spans 10 to 30 on both axes. At scale 2 an x of 60 becomes 30, on the edge and still
  // inside, while 62 becomes 31, outside.
  screen.getByText('icon').getBoundingClientRect = () => new DOMRect(10, 10, 20, 20)
  for (const [x, isShown] of [
    [60, true],
    [62, false],
  ] as const) {
    vi.mocked(useOverlayCursor).mockReturnValue({ x, y: 40 })
    rerender(tooltip())
    expect(screen.queryByRole('tooltip') !== null).toBe(isShown)
  }
})
