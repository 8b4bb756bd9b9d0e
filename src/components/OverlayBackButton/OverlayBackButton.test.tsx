/*
 * Moves a mocked cursor at an app scale of 1.25 and checks when the button asks the host for the
 * mouse and when it hands it back.
 */
import { render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { useOverlayCursor } from '@/hooks/useOverlayCursor'
import { saveAppScale } from '@/store/appScale'
import { desktopBridge } from '@/store/desktopBridge'
import { OverlayBackButton } from './OverlayBackButton'

vi.mock('@/hooks/useOverlayCursor')

test('takes the mouse while the scaled cursor is over it, and gives it back when it goes away', () => {
  saveAppScale(1.25)
  const setHotspot = vi.spyOn(desktopBridge, 'setOverlayHotspotActive')
  const { rerender, unmount } = render(<OverlayBackButton onClick={() => {}} />)
  vi.spyOn(screen.getByRole('button'), 'getBoundingClientRect').mockReturnValue(new DOMRect(82, 22, 18, 18))

  function moveCursor(x: number, y: number) {
    vi.mocked(useOverlayCursor).mockReturnValue({ x, y })
    // The new `onClick` gets past `memo`, so the mocked hook is read again.
    rerender(<OverlayBackButton onClick={() => {}} />)
  }

  // Scaled, this is (72, 24), left of the box, although the raw point lies inside it.
  moveCursor(90, 30)
  expect(setHotspot).not.toHaveBeenCalled()
  // Scaled, this is (100, 40), the box's bottom right corner, which counts as inside.
  moveCursor(125, 50)
  expect(setHotspot.mock.calls).toEqual([[true]])
  unmount()
  expect(setHotspot.mock.calls).toEqual([[true], [false]])
})
