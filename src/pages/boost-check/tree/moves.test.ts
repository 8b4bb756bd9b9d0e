/*
 * Checks which drops lead to a new order of ids and how far a node can step among its siblings.
 */
import { expect, test } from 'vitest'
import type { BoostCheckAttribute } from '@/api/records/boostCheck'
import { buildNeighbourMove, reorderingOf } from './moves'

const item = (id: number) => ({ id, title: {}, weight: 1 })
const attribute = (id: number, ...optionIds: number[]): BoostCheckAttribute => ({
  ...item(id),
  field: 'ALL_FROM',
  isActive: true,
  options: optionIds.map(item),
})
/**
 * Attribute 1 and option 1 share a number, so the type prefix in the tree id has to tell them
 * apart.
 */
const SECTIONS = [
  { id: 7, title: {}, attributes: [attribute(1, 1, 2), attribute(2, 3), attribute(3)] },
  { id: 8, title: {}, attributes: [attribute(4)] },
]

// A drop that changes nothing, such as attribute 1 before attribute 2, still gives the full order.
// A drop under another parent or inside a node gives `undefined`.
test.each([
  ['section-7', 'after', 'section-8', { type: 'section', ids: [8, 7] }],
  ['attribute-3', 'before', 'attribute-1', { type: 'attribute', parentId: 7, ids: [3, 1, 2] }],
  ['attribute-1', 'before', 'attribute-2', { type: 'attribute', parentId: 7, ids: [1, 2, 3] }],
  ['option-1', 'after', 'option-2', { type: 'option', parentId: 1, ids: [2, 1] }],
  ['attribute-1', 'after', 'attribute-4', undefined],
  ['option-1', 'after', 'option-3', undefined],
  ['attribute-1', 'inside', 'attribute-2', undefined],
  ['section-8', 'before', 'attribute-1', undefined],
] as const)('%s dropped %s %s', (draggedNodeId, position, targetNodeId, expected) => {
  expect(reorderingOf(SECTIONS, { draggedNodeId, position, targetNodeId })).toEqual(expected)
})

test('a node steps only as far as its siblings go', () => {
  // Attribute 4 comes next in the tree but belongs to section 8, so it is no neighbour.
  const last = { type: 'attribute', id: 3 } as const
  expect(buildNeighbourMove(SECTIONS, last, 1)).toBeUndefined()
  expect(buildNeighbourMove(SECTIONS, last, -1)).toMatchObject({ targetNodeId: 'attribute-2', position: 'before' })
})
