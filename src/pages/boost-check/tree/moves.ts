/*
 * Translates a drop in the tree into the full list of sibling ids in their new order.
 * `buildNeighbourMove` produces the same kind of move as a drag, so buttons and dragging can share
 * `reorderingOf`.
 */
import type { BoostCheckSection } from '@/api/records/boostCheck'
import type { TreeNodeMoveEvent } from '@/components/Tree/types'
import { locateNode, treeIdOf, type SchemaNodeType, type SelectedSchemaNode } from './nodes'

export type NodeMove = Pick<TreeNodeMoveEvent, 'draggedNodeId' | 'targetNodeId' | 'position'>

export interface Reordering {
  type: SchemaNodeType
  parentId: number | undefined
  ids: number[]
}

function reorderIds(
  siblings: readonly { id: number }[],
  draggedId: number,
  targetId: number,
  position: 'before' | 'after',
): number[] {
  const others = siblings.map(({ id }) => id).filter((id) => id !== draggedId)
  // The index is taken after the dragged id is removed. Moving 3 before 1 in [1, 2, 3] leaves [1,
  // 2], finds index 0 and gives [3, 1, 2].
  const target = others.indexOf(targetId)
  if (target < 0) return [...others, draggedId]
  return others.toSpliced(position === 'after' ? target + 1 : target, 0, draggedId)
}

/** The new order that a move asks for. A node moves only among its siblings; any other drop gives nothing. */
export function reorderingOf(
  sections: readonly BoostCheckSection[] | undefined,
  { draggedNodeId, targetNodeId, position }: NodeMove,
): Reordering | undefined {
  const dragged = locateNode(sections, draggedNodeId)
  const target = locateNode(sections, targetNodeId)
  // Siblings are compared by reference. This works because both lookups yield the very array held
  // in `sections`, so copying it in `walk` would reject every move.
  if (!dragged || !target || dragged.siblings !== target.siblings || position === 'inside') return undefined
  const { type, id, parentId } = dragged.node
  return { type, parentId, ids: reorderIds(dragged.siblings, id, target.node.id, position) }
}

/** The move that swaps a node with the sibling above (-1) or below (1), if there is one. */
export function buildNeighbourMove(
  sections: readonly BoostCheckSection[] | undefined,
  selected: SelectedSchemaNode,
  step: -1 | 1,
): NodeMove | undefined {
  const located = locateNode(sections, treeIdOf(selected))
  // Stepping off either end reads index -1 or one past the last, both `undefined`. `at()` would
  // wrap -1 round to the last sibling.
  const neighbour = located?.siblings[located.siblings.indexOf(located.record) + step]
  return (
    neighbour && {
      draggedNodeId: treeIdOf(selected),
      targetNodeId: treeIdOf({ type: selected.type, id: neighbour.id }),
      position: step < 0 ? 'before' : 'after',
    }
  )
}
