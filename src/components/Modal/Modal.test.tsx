/*
 * Drives the dialogs through the DOM to check which layer answers the keys, where focus goes when
 * a layer closes, when the page scrolls again, what a closing dialog still shows and which clicks
 * count as clicks on the backdrop. A closing Modal stays mounted for its animation, so checks on
 * its removal wait instead of reading at once.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { Menu } from '@/components/Menu/Menu'
import { SideModal } from '@/components/SideModal/SideModal'
import { Modal } from './Modal'

const button = (name: string) => screen.getByRole('button', { name })
const gone = (name: string) => waitFor(() => expect(screen.queryByRole('dialog', { name })).toBeNull())

function PanelWithQuestion() {
  // One number holds both layers: 0 is nothing open, 1 the panel, 2 the panel with the question
  // over it. Closing the question goes back to 1, so the panel stays.
  const [depth, setDepth] = useState(0)
  return (
    <>
      <button onClick={() => setDepth(1)}>Edit</button>
      <SideModal open={depth > 0} onClose={() => setDepth(0)} title="Panel">
        <Menu items={[{ label: 'Delete', onClick: () => setDepth(2) }]}>
          <button>More</button>
        </Menu>
        <Modal open={depth > 1} onClose={() => setDepth(1)} title="Sure?" showCloseButton={false}>
          <button>No</button>
          <button>Yes</button>
        </Modal>
      </SideModal>
    </>
  )
}

test('only the top layer answers the keys, and focus and scrolling come back step by step', async () => {
  render(<PanelWithQuestion />)
  await userEvent.click(button('Edit'))
  await userEvent.click(button('More'))
  await userEvent.keyboard('{Escape}')
  await waitFor(() => expect(button('More')).toHaveFocus())

  // The first Enter opens the menu from the focused More button, the second picks Delete.
  await userEvent.keyboard('{Enter}{Enter}')
  // Opening puts focus on the dialog element itself, which comes before both buttons. Shift+Tab
  // therefore finds no stop behind it and wraps to the last one.
  await userEvent.tab({ shift: true })
  expect(button('Yes')).toHaveFocus()
  await userEvent.tab()
  expect(button('No')).toHaveFocus()

  await userEvent.keyboard('{Escape}')
  await gone('Sure?')
  expect(button('More')).toHaveFocus()
  // Scroll locks are counted, so the page stays locked until the last layer lets go.
  expect(document.body.style.overflow).toBe('hidden')

  await userEvent.keyboard('{Escape}')
  await gone('Panel')
  expect(button('Edit')).toHaveFocus()
  await waitFor(() => expect(document.body.style.overflow).toBe(''))
})

test('a closing dialog keeps its last content', async () => {
  const { rerender } = render(
    <Modal open onClose={vi.fn()} title="Ragnar">
      Level 80
    </Modal>,
  )
  rerender(
    <Modal open={false} onClose={vi.fn()}>
      {null}
    </Modal>,
  )
  // Read while the closing animation still runs: title and text come from the last open render,
  // not from the empty props.
  expect(screen.getByRole('dialog', { name: 'Ragnar' })).toHaveTextContent('Level 80')
  await gone('Ragnar')
})

test('a click on the backdrop closes, a drag onto it or the end of a double click does not, and none reaches the owner', async () => {
  const onClose = vi.fn()
  const onRow = vi.fn()
  render(
    <div onClick={onRow}>
      <Modal open onClose={onClose}>
        Text
      </Modal>
    </div>,
  )
  const backdrop = screen.getByRole('dialog').parentElement as HTMLElement
  fireEvent.mouseDown(screen.getByText('Text'))
  fireEvent.click(backdrop)
  // A `detail` of 2 marks the second press of a double click, which does not count as a press on
  // the backdrop.
  fireEvent.mouseDown(backdrop, { detail: 2 })
  fireEvent.click(backdrop, { detail: 2 })
  expect(onClose).not.toHaveBeenCalled()
  await userEvent.click(backdrop)
  expect(onClose).toHaveBeenCalledOnce()
  expect(onRow).not.toHaveBeenCalled()
})
