import type { ReactNode } from 'react'

export interface TreeNodeData {
  /** Unique in the whole tree. */
  id: string
  label: string
  icon?: ReactNode
  iconRight?: ReactNode
  iconRightLabel?: string
  avatar?: ReactNode
  disabled?: boolean
  children?: readonly TreeNodeData[]
}

export type DropPosition = 'before' | 'after' | 'inside'

export interface TreeNodeMoveEvent {
  draggedNodeId: string
  targetNodeId: string
  position: DropPosition
  newParentId: string | null
  previousParentId: string | null
  /** Counted with the dragged node still in its old place. */
  newIndex: number
}

export type CheckState = 'checked' | 'unchecked' | 'indeterminate'
