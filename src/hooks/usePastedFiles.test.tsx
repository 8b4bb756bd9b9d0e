/*
 * Pastes a picture together with some text, into a text field or onto a button, and checks who
 * gets the paste: the hook's callback or the browser.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { usePastedFiles } from './usePastedFiles'

const picture = new File([''], 'image.png')

// 'image.png' is the picture's own name, so it does not count as text; a button cannot take text,
// so there the picture wins.
test.each([
  ['textbox', '', true],
  ['textbox', 'Wren\t120', false],
  ['textbox', 'image.png', true],
  ['button', 'Wren\t120', true],
])('with the focus in a %s and the text "%s" beside a picture, the picture is taken: %s', (role, text, isTaken) => {
  const onFiles = vi.fn<(files: File[]) => void>()
  function Page() {
    usePastedFiles(onFiles)
    return (
      <>
        <textarea />
        <button />
      </>
    )
  }
  render(<Page />)
  const clipboardData = { files: [picture], getData: () => text }
  const isTextPasted = fireEvent.paste(screen.getByRole(role), { clipboardData })
  expect(onFiles).toHaveBeenCalledTimes(isTaken ? 1 : 0)
  // `fireEvent` returns false once a listener has called `preventDefault`, so true means the text
  // is left to the browser.
  expect(isTextPasted).toBe(!isTaken)
})
