/*
 * Turns nested nodes into lines by mutual recursion: a level renders its nodes, and a node with
 * children renders a further level one step deeper. Active and checked marks are worked out in the
 * level and passed down as plain values, which lets the memoized node compare them cheaply.
 */
import { memo, useId } from 'react'
import { checkStateOf } from './hierarchy'
import { TreeLine, type TreeLineProps, type TreeView } from './TreeLine'
import type { TreeNodeData } from './types'

interface TreeMarks {
  expanded: ReadonlySet<string>
  selected: ReadonlySet<string>
  activeNodeId?: string | null
}

interface TreeLevelProps {
  nodes: readonly TreeNodeData[]
  depth: number
  view: TreeView
  marks: TreeMarks
}

export function TreeLevel({ nodes, depth, view, marks }: TreeLevelProps) {
  return nodes.map((node) => (
    <TreeNode
      key={node.id}
      node={node}
      depth={depth}
      view={view}
      isActive={node.id === marks.activeNodeId}
      checkState={view.selectable ? checkStateOf(node, marks.selected) : 'unchecked'}
      branchMarks={node.children?.length ? marks : undefined}
    />
  ))
}

interface TreeNodeProps extends Omit<TreeLineProps, 'branch'> {
  /** Kept from leaves, so that a change elsewhere in the tree does not draw them again. */
  branchMarks?: TreeMarks
}

const TreeNode = memo(function TreeNode({ branchMarks, ...line }: TreeNodeProps) {
  // Called before the early return because hooks must run in the same order on each render, even
  // though a leaf has no use for the id.
  const groupId = useId()
  if (!branchMarks) return <TreeLine {...line} />

  // Closed groups are still rendered, but hidden and inert, so their lines stay mounted and keep
  // out of reach of focus.
  const isExpanded = branchMarks.expanded.has(line.node.id)
  return (
    <>
      <TreeLine {...line} branch={{ isExpanded, groupId }} />
      <div role="group" id={groupId} hidden={!isExpanded} inert={!isExpanded}>
        <TreeLevel nodes={line.node.children ?? []} depth={line.depth + 1} view={line.view} marks={branchMarks} />
      </div>
    </>
  )
})
