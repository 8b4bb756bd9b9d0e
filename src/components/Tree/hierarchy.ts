import type { CheckState, DropPosition, TreeNodeData, TreeNodeMoveEvent } from './types'

type Nodes = readonly TreeNodeData[]

/** Where the search text first stands in a label, or -1. */
export function matchIndex(label: string, search: string): number {
  return label.toLowerCase().indexOf(search.toLowerCase())
}

/** The matches and the paths to them. A match with no match below it keeps its whole subtree. */
export function filterNodes(nodes: Nodes, search: string): Nodes {
  if (!search) return nodes
  return nodes.flatMap((node) => {
    const children = filterNodes(node.children ?? [], search)
    if (children.length > 0) return [{ ...node, children }]
    return matchIndex(node.label, search) >= 0 ? [node] : []
  })
}

export function branchesHoldingMatches(nodes: Nodes, search: string): string[] {
  if (!search) return []
  return nodes.flatMap(({ id, children = [] }) => {
    const below = branchesHoldingMatches(children, search)
    const holdsMatch = below.length > 0 || children.some((child) => matchIndex(child.label, search) >= 0)
    return holdsMatch ? [id, ...below] : []
  })
}

/** A disabled node is skipped together with everything below it. */
function enabledDescendantIds({ children = [] }: TreeNodeData): string[] {
  return children.flatMap((child) => (child.disabled ? [] : [child.id, ...enabledDescendantIds(child)]))
}

export function checkStateOf(node: TreeNodeData, selected: ReadonlySet<string>): CheckState {
  const below = enabledDescendantIds(node)
  const selectedBelow = below.filter((id) => selected.has(id)).length
  if (selectedBelow === 0) return selected.has(node.id) ? 'checked' : 'unchecked'
  return selectedBelow === below.length && selected.has(node.id) ? 'checked' : 'indeterminate'
}

export function toggleSelection(node: TreeNodeData, selected: ReadonlySet<string>): Set<string> {
  const affected = new Set([node.id, ...enabledDescendantIds(node)])
  return new Set(selected.has(node.id) ? [...selected].filter((id) => !affected.has(id)) : [...selected, ...affected])
}

interface Place {
  node: TreeNodeData
  parentId: string | null
  index: number
}

function locate(nodes: Nodes, id: string, parentId: string | null = null): Place | undefined {
  for (const [index, node] of nodes.entries()) {
    const place = node.id === id ? { node, parentId, index } : locate(node.children ?? [], id, node.id)
    if (place) return place
  }
  return undefined
}

/** `depth` is how far down the target's line the pointer is, from 0 to 1. */
export function dropPositionAt(target: TreeNodeData, depth: number): DropPosition {
  if (depth < 0.25) return 'before'
  return depth > 0.75 || target.disabled ? 'after' : 'inside'
}

/** What a drop would do, or nothing when it would put a node into its own subtree. */
export function describeMove(
  nodes: Nodes,
  draggedNodeId: string,
  targetNodeId: string,
  position: DropPosition,
): TreeNodeMoveEvent | undefined {
  const dragged = locate(nodes, draggedNodeId)
  const target = locate(nodes, targetNodeId)
  if (!dragged || !target || locate([dragged.node], targetNodeId)) return undefined

  const destination =
    position === 'inside'
      ? { newParentId: targetNodeId, newIndex: target.node.children?.length ?? 0 }
      : { newParentId: target.parentId, newIndex: target.index + (position === 'after' ? 1 : 0) }
  return { draggedNodeId, targetNodeId, position, previousParentId: dragged.parentId, ...destination }
}
