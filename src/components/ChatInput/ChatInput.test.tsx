/*
 * Presses Enter in the box under different props and key states and counts the sends.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { ChatInput } from './ChatInput'

// The last field is the expected number of sends. In the attachment case `canSend` replaces the
// default test for text, so an empty box can be sent.
test.each([
  ['Enter', { value: 'hi' }, {}, 1],
  ['Shift+Enter', { value: 'hi' }, { shiftKey: true }, 0],
  ['Enter during composition', { value: 'hi' }, { isComposing: true }, 0],
  ['Enter on blanks', { value: '  ' }, {}, 0],
  ['Enter on an attachment alone', { value: '', canSend: true }, {}, 1],
  ['Enter while sending', { value: 'hi', isSending: true }, {}, 0],
])('%s', (_name, props, modifiers, sent) => {
  const onSend = vi.fn()
  render(<ChatInput {...props} onChange={vi.fn()} onSend={onSend} />)
  fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter', ...modifiers })
  expect(onSend).toHaveBeenCalledTimes(sent)
})
