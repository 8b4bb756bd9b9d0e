/*
 * Types a colour key by key to show which edits reach the owner and which stay in the box.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { expect, test, vi } from 'vitest'
import { ColorPicker } from './ColorPicker'

test('only a whole colour is reported, as typed; leaving half of one restores the value', async () => {
  const onChange = vi.fn()
  render(<ColorPicker showValue label="Colour" value="#000000" onChange={onChange} />)
  const box = screen.getByLabelText('Colour')
  await userEvent.clear(box)
  // The seventh character completes the colour and is reported. Backspace leaves "#12ab3", which
  // Tab discards for the unchanged prop.
  await userEvent.type(box, '#12ab3c{Backspace}{Tab}')
  expect(onChange).toHaveBeenCalledExactlyOnceWith('#12ab3c')
  expect(box).toHaveValue('#000000')
})
