import type { CSSProperties, ReactNode } from 'react'
import type { PaginationProps } from '@/components/Pagination/Pagination'
import type { StyleWithVariables } from '@/utils/cssLength'

export type SortDirection = 'asc' | 'desc' | null

export type RowKey = string | number

export interface TableColumn<Row> {
  /** The sort key reported, and the field shown when there is no `render`. */
  key: string
  header?: ReactNode
  renderHeader?: () => ReactNode
  render?: (row: Row) => ReactNode
  align?: 'left' | 'center' | 'right'
  width?: number | string
  sortable?: boolean
  className?: string
  /** A further class for one row's cell: cheaper in a long table than an element around the value. */
  cellClassName?: (row: Row) => string | false | undefined
  /** The label on a card; a text header serves when there is none. */
  mobileLabel?: string
  /** Moves the column off the face of a card: into its fold-out area, or out of sight. */
  mobilePlacement?: 'details' | 'hidden'
  onCellClick?: (row: Row) => void
  onHeaderContextMenu?: () => void
}

export interface TableExpandable<Row> {
  render: (row: Row) => ReactNode
  rowExpandable?: (row: Row) => boolean
}

type KeyField<Row> = { [Field in keyof Row]-?: Row[Field] extends RowKey ? Field : never }[keyof Row]

export interface TableProps<Row, Key extends RowKey = RowKey> {
  /** Keep this list stable for a long table: rows are drawn again when it changes. */
  columns: readonly TableColumn<Row>[]
  data: readonly Row[]
  rowKey: KeyField<Row> | ((row: Row) => Key)
  onRowClick?: (row: Row) => void
  onRowContextMenu?: (row: Row) => void
  selectable?: boolean
  selectedRows?: readonly Key[]
  onSelectionChange?: (keys: Key[]) => void
  isRowSelectable?: (row: Row) => boolean
  sortKey?: string | null
  sortDirection?: SortDirection
  onSortChange?: (key: string, direction: SortDirection) => void
  isLoading?: boolean
  loadingRows?: number
  emptyState?: ReactNode
  stickyHeader?: boolean
  expandable?: TableExpandable<Row>
  expandedRows?: readonly Key[]
  onExpandedChange?: (keys: Key[]) => void
  pagination?: PaginationProps
  autoWidth?: boolean
  /** Limits the height: to 694 px, to that many pixels, or to that length. */
  scrollable?: boolean | number | string
  mobileLayout?: 'cards' | 'scroll'
  /** Without a frame of its own, for a table inside a card. */
  plain?: boolean
  rowClassName?: (row: Row, index: number) => string | false | undefined
  'aria-label'?: string
  className?: string
  style?: CSSProperties | StyleWithVariables
}

/** What the header and every row agree on. */
export interface TableShape<Row> {
  columns: readonly TableColumn<Row>[]
  hasExpandColumn: boolean
  hasSelectColumn: boolean
  isMobile: boolean
}

export interface TableSort {
  directionOf: (columnKey: string) => SortDirection
  cycle: (columnKey: string) => void
}

export interface SelectAll {
  checked: boolean
  indeterminate: boolean
  onChange: (checked: boolean) => void
}
