/*
 * Tracks one native drag over the tree and reports the finished move. Starting a drag records the
 * dragged id, moving over a line adds a target with its mark, and dropping or ending clears both.
 * The same position rules feed the mark and the reported move, so the line shows what a drop there
 * would do.
 */
import { type DragEvent, useMemo, useState } from 'react'
import { useStableHandlers } from '@/hooks/useStableHandlers'
import { describeMove, dropPositionAt } from './hierarchy'
import type { DropPosition, TreeNodeData, TreeNodeMoveEvent } from './types'

interface DragState {
  draggedId: string
  target?: { id: string; mark: DropPosition | 'invalid' }
}

export type TreeDrag = ReturnType<typeof useTreeDrag>

/** `nodes` is the whole hierarchy: a move is counted there, not in what a search leaves of it. */
export function useTreeDrag(nodes: readonly TreeNodeData[], onNodeMove?: (event: TreeNodeMoveEvent) => void) {
  const [state, setState] = useState<DragState>()

  const handlers = useStableHandlers({
    start(node: TreeNodeData, event: DragEvent) {
      // Cancelling dragstart keeps the browser from beginning the drag.
      if (node.disabled) return event.preventDefault()
      event.dataTransfer.setData('text/plain', node.id)
      event.dataTransfer.effectAllowed = 'move'
      setState({ draggedId: node.id })
    },
    over(node: TreeNodeData, event: DragEvent) {
      // With no drag started in this tree, the event is left alone and the browser keeps refusing
      // the drop.
      if (!state) return
      event.preventDefault()
      const { top, height } = event.currentTarget.getBoundingClientRect()
      const position = dropPositionAt(node, (event.clientY - top) / height)
      const mark = describeMove(nodes, state.draggedId, node.id, position) ? position : 'invalid'
      event.dataTransfer.dropEffect = mark === 'invalid' ? 'none' : 'move'
      // The browser fires dragover repeatedly even when the pointer rests, and a new state redraws
      // the lines, so it is set only when the target or mark differs.
      if (state.target?.id !== node.id || state.target.mark !== mark)
        setState({ ...state, target: { id: node.id, mark } })
    },
    leave({ currentTarget, relatedTarget }: DragEvent) {
      // Passing onto a child element of the same line also fires dragleave. Clearing the target
      // then would make the mark flicker.
      if (relatedTarget instanceof Node && currentTarget.contains(relatedTarget)) return
      setState((current) => current && { draggedId: current.draggedId })
    },
    drop(event: DragEvent) {
      event.preventDefault()
      setState(undefined)
      // Clearing the state above does not touch this variable, which still holds the value from
      // its render.
      if (!state?.target || state.target.mark === 'invalid') return
      const move = describeMove(nodes, state.draggedId, state.target.id, state.target.mark)
      if (move) onNodeMove?.(move)
    },
    end: () => setState(undefined),
  })

  return useMemo(
    () => ({
      state,
      lineProps: (node: TreeNodeData) => ({
        draggable: !node.disabled,
        onDragStart: (event: DragEvent) => handlers.start(node, event),
        onDragOver: (event: DragEvent) => handlers.over(node, event),
        onDragLeave: handlers.leave,
        onDrop: handlers.drop,
        onDragEnd: handlers.end,
      }),
    }),
    [state, handlers],
  )
}
