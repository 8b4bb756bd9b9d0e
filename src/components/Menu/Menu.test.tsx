/*
 * Drives the menu by keyboard and by mouse inside a row that has handlers of its own, and checks
 * that choosing an item does not also trigger the row.
 */
import { render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { expect, test, vi } from 'vitest'
import { Menu } from './Menu'

const item = (name: string) => screen.getByRole('menuitem', { name })
/**
 * Waits for submenus as well as the top menu to leave the page.
 */
const menuGone = () => waitFor(() => expect(screen.queryAllByRole('menu')).toHaveLength(0))

/**
 * React events bubble from a portal to its React parents, so the row could hear events from the
 * menu although it does not contain it in the DOM.
 */
function renderRow() {
  const onRow = vi.fn()
  const onMove = vi.fn()
  const items = [
    { label: 'Locked', disabled: true },
    { label: 'Edit', onClick: vi.fn() },
    {
      label: 'Move',
      children: [
        { label: 'Up', onClick: vi.fn() },
        { label: 'Down', onClick: onMove },
      ],
    },
  ]
  render(
    <div onClick={onRow} onKeyDown={(event) => event.key === 'Enter' && onRow()}>
      <Menu items={items}>
        <button>Actions</button>
      </Menu>
    </div>,
  )
  return { onRow, onMove }
}

test('the keys walk the enabled items and the submenu, then focus returns to the trigger', async () => {
  const { onRow, onMove } = renderRow()
  await userEvent.tab()
  await userEvent.keyboard('{Enter}')
  expect(item('Edit')).toHaveFocus()
  // Up from Edit, the first enabled item, wraps to Move; Right then opens the submenu on Up.
  await userEvent.keyboard('{ArrowUp}{ArrowRight}')
  expect(item('Up')).toHaveFocus()
  await userEvent.keyboard('{ArrowLeft}')
  expect(item('Move')).toHaveFocus()
  // Enter reopens the submenu on Up, ArrowUp wraps to Down, and the last Enter chooses it.
  await userEvent.keyboard('{Enter}{ArrowUp}{Enter}')
  await menuGone()
  expect(onMove).toHaveBeenCalledOnce()
  expect(onRow).not.toHaveBeenCalled()
  expect(screen.getByRole('button')).toHaveFocus()
})

test('clicks choose from a submenu without reaching the row', async () => {
  const { onRow, onMove } = renderRow()
  await userEvent.click(screen.getByRole('button'))
  await userEvent.click(item('Move'))
  await userEvent.click(item('Down'))
  await menuGone()
  expect(onMove).toHaveBeenCalledOnce()
  expect(onRow).not.toHaveBeenCalled()
})
