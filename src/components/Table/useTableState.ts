/*
 * Turns the table's props into what its header and rows need: sets of selected and open keys, the
 * sort, the select-all box and the row actions. Sort and selection belong to the caller, so a
 * change is only reported and shows once new props arrive. Open rows are kept here when the caller
 * passes neither `expandedRows` nor `onExpandedChange`.
 */
import { useState } from 'react'
import { useStableHandlers } from '@/hooks/useStableHandlers'
import type { RowKey, SelectAll, SortDirection, TableProps, TableSort } from './types'

export interface RowActions<Row> {
  click: (row: Row) => void
  contextMenu: (row: Row) => void
  select: (row: Row, checked: boolean) => void
  toggle: (row: Row) => void
}

/**
 * Repeated clicks lead from unsorted to ascending, then descending, then back to unsorted.
 */
const AFTER: Record<'asc' | 'desc' | 'none', SortDirection> = { none: 'asc', asc: 'desc', desc: null }

/**
 * Leaves the given list untouched. The key is taken out first, so adding it twice cannot double
 * it: `[1, 2]` with 1 present gives `[2, 1]`.
 */
function withKey<Key>(keys: readonly Key[], key: Key, present: boolean): Key[] {
  const others = keys.filter((other) => other !== key)
  return present ? [...others, key] : others
}

/** Sort, selection and open rows: what they are now, and how a change is reported. */
export function useTableState<Row, Key extends RowKey>(props: TableProps<Row, Key>) {
  const { data, rowKey, selectable, selectedRows = [], isRowSelectable, onSelectionChange } = props
  const [ownOpenKeys, setOwnOpenKeys] = useState<Key[]>([])
  const openKeys = props.expandedRows ?? ownOpenKeys
  const selected = new Set(selectedRows)
  const open = new Set(openKeys)

  // The compiler cannot tie a field's name to the type of the caller's key lists.
  const keyOf = (row: Row) => (typeof rowKey === 'function' ? rowKey(row) : (row[rowKey] as Key))

  const directionOf = (columnKey: string) => (props.sortKey === columnKey ? (props.sortDirection ?? null) : null)
  const sort: TableSort = {
    directionOf,
    cycle: (columnKey) => props.onSortChange?.(columnKey, AFTER[directionOf(columnKey) ?? 'none']),
  }

  const selectableKeys = selectable ? data.filter((row) => isRowSelectable?.(row) ?? true).map(keyOf) : []
  // With nothing to select, 0 would equal 0, so the length test keeps the box unticked.
  const selectAll: SelectAll = {
    checked: selectableKeys.length > 0 && selectedRows.length === selectableKeys.length,
    indeterminate: selectedRows.length > 0 && selectedRows.length < selectableKeys.length,
    onChange: (checked) => onSelectionChange?.(checked ? selectableKeys : []),
  }

  // Stable, so that ticking a box draws one row again and not a thousand.
  const actions = useStableHandlers<RowActions<Row>>({
    click: (row) => props.onRowClick?.(row),
    contextMenu: (row) => props.onRowContextMenu?.(row),
    select: (row, checked) => onSelectionChange?.(withKey(selectedRows, keyOf(row), checked)),
    toggle: (row) => {
      const report = props.onExpandedChange ?? setOwnOpenKeys
      report(withKey(openKeys, keyOf(row), !open.has(keyOf(row))))
    },
  })

  return { keyOf, selected, open, sort, selectAll, actions }
}
