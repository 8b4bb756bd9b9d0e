/*
 * Exercises the tree through rendered lines and keyboard input, then its pure selection and move
 * helpers through direct calls. The tests share one fixture: a branch holding a nested branch, a
 * disabled leaf and a plain leaf, followed by a second root. Labels equal ids, so expected text
 * and expected ids read the same.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { expect, test, vi } from 'vitest'
import { checkStateOf, describeMove, dropPositionAt } from './hierarchy'
import { Tree } from './Tree'
import type { TreeNodeData } from './types'

const node = (id: string, ...children: TreeNodeData[]): TreeNodeData => ({ id, label: id, children })
const locked = { ...node('Locked'), disabled: true }
const top = node('Top', node('Abc', node('Leaf')), locked, node('Plain'))
const nodes = [top, node('Last')]
const shownLines = () => screen.getAllByRole('treeitem').map((line) => line.textContent)

test('a search opens the way to its matches, and the way stays open', async () => {
  render(<Tree nodes={nodes} showSearch />)
  // Typing in capitals shows that matching ignores case, while the mark keeps the label's own
  // "bc". Leaf stays out of the list because Abc itself matched, which opens Top but not Abc.
  await userEvent.keyboard('{Tab}BC')
  expect(shownLines()).toEqual(['Top', 'Abc'])
  expect(screen.getByText('bc').tagName).toBe('MARK')
  await userEvent.keyboard('z')
  expect(screen.getByText('No results found')).toBeVisible()
  await userEvent.keyboard('{Backspace>3/}')
  expect(shownLines()).toEqual(['Top', 'Abc', 'Locked', 'Plain', 'Last'])
})

test('the keyboard and the selection pass over what is disabled', async () => {
  const onSelectChange = vi.fn()
  render(<Tree nodes={nodes} selectable onSelectChange={onSelectChange} />)
  // Leaf sits in a collapsed group and Locked is disabled, so two steps down from Top lead to Abc
  // and then Plain.
  await userEvent.keyboard('{Tab}{Enter}{ArrowRight}{ArrowDown}{ArrowDown}{Enter}')
  expect(onSelectChange.mock.calls).toEqual([[['Top', 'Abc', 'Leaf', 'Plain']], [['Top', 'Abc', 'Leaf']]])
})

test.each([
  [['Top'], 'checked'],
  [['Top', 'Plain'], 'indeterminate'],
  [['Abc', 'Leaf', 'Plain'], 'indeterminate'],
  [['Top', 'Abc', 'Leaf', 'Plain'], 'checked'],
  [['Locked'], 'unchecked'],
])('with %j selected the branch is %s', (ids, state) => expect(checkStateOf(top, new Set(ids))).toBe(state))

test('a drop is counted with the dragged node in place, and never lands in its own subtree', () => {
  // Plain has index 2 under Top, so "after" gives 3 although Abc would leave index 0.
  expect(describeMove(nodes, 'Abc', 'Plain', 'after')).toMatchObject({ newParentId: 'Top', newIndex: 3 })
  expect(describeMove(nodes, 'Leaf', 'Last', 'inside')).toMatchObject({
    newParentId: 'Last',
    previousParentId: 'Abc',
    newIndex: 0,
  })
  expect(describeMove(nodes, 'Top', 'Leaf', 'before')).toBeUndefined()
  expect(dropPositionAt(locked, 0.5)).toBe('after')
})
