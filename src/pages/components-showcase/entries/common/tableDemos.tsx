/*
 * Holds the table demos that need state, each as a component with its own hooks, plus column
 * definitions shared with other table samples. In the sorting, selection and paging demos the
 * table reports a change, the component stores it, and the next render passes the new state back.
 */
import { useState } from 'react'
import { Table } from '@/components/Table/Table'
import type { TableColumn, SortDirection } from '@/components/Table/types'
import { Typography } from '@/components/Typography/Typography'

export const NAME = { key: 'name', header: 'Name' }
export const EMAIL = { key: 'email', header: 'Email' }
/**
 * The as const keeps align as the literal 'center'; a plain object would widen it to string.
 */
export const CENTRED_ID = { key: 'id', header: 'ID', width: 60, align: 'center' } as const

const SCORES = [
  { id: 1, name: 'Alma', score: 95, date: '2024-01-15' },
  { id: 2, name: 'Bertil', score: 87, date: '2024-01-12' },
  { id: 3, name: 'Cora', score: 92, date: '2024-01-18' },
]
type Score = (typeof SCORES)[number]

const SCORE_COLUMNS: TableColumn<Score>[] = [
  { ...NAME, sortable: true },
  { key: 'score', header: 'Score', align: 'center', sortable: true },
  { key: 'date', header: 'Date', align: 'right', sortable: true },
]
/**
 * Keyed by column key, so a sortable column needs an entry here or its rows stay in their original
 * order. Dates are year-first and zero-padded, so comparing them as text also orders them by time.
 */
const ASCENDING: Record<string, (a: Score, b: Score) => number> = {
  name: (a, b) => a.name.localeCompare(b.name),
  score: (a, b) => a.score - b.score,
  date: (a, b) => a.date.localeCompare(b.date),
}

export function SortableTableDemo() {
  const [sort, setSort] = useState<{ key: string; direction: SortDirection }>({ key: '', direction: null })
  // A null direction means unsorted and leaves compare falsy, which selects the original SCORES.
  const compare = sort.direction && ASCENDING[sort.key]
  // toSorted returns a copy, so the shared SCORES keeps its order for the unsorted state.
  // Descending swaps the arguments: scores run 87, 92, 95 ascending and 95, 92, 87 descending.
  const rows = compare ? SCORES.toSorted((a, b) => (sort.direction === 'asc' ? compare(a, b) : compare(b, a))) : SCORES
  return (
    <Table
      rowKey="id"
      columns={SCORE_COLUMNS}
      data={rows}
      sortKey={sort.key}
      sortDirection={sort.direction}
      onSortChange={(key, direction) => setSort({ key, direction })}
    />
  )
}

const ITEMS = [
  { id: 1, name: 'Item 1', status: 'Active' },
  { id: 2, name: 'Item 2', status: 'Pending' },
  { id: 3, name: 'Item 3', status: 'Active' },
]

export function SelectableTableDemo() {
  // Holds row ids, matching rowKey, so Item 2 starts out selected.
  const [selected, setSelected] = useState([2])
  return (
    <>
      <Table
        rowKey="id"
        columns={[NAME, { key: 'status', header: 'Status' }]}
        data={ITEMS}
        selectable
        selectedRows={selected}
        onSelectionChange={setSelected}
      />
      <Typography type="s-body" color="secondary">
        Selected: {selected.join(', ') || 'None'}
      </Typography>
    </>
  )
}

const makeSampleUser = (index: number) => ({
  id: index + 1,
  name: `User ${index + 1}`,
  email: `user${index + 1}@example.com`,
})
const USERS = Array.from({ length: 25 }, (_, index) => makeSampleUser(index))
const PAGE_SIZE = 5

export function PagedTableDemo() {
  // Pages count from 1. Page 2 slices from 5 up to 10 and shows User 6 to User 10; 25 users make 5
  // pages.
  const [page, setPage] = useState(1)
  return (
    <Table
      rowKey="id"
      columns={[CENTRED_ID, NAME, EMAIL]}
      data={USERS.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE)}
      pagination={{ currentPage: page, totalPages: Math.ceil(USERS.length / PAGE_SIZE), onChange: setPage }}
    />
  )
}

const randomItems = () =>
  Array.from({ length: 20 }, (_, index) => ({
    id: index + 1,
    name: `Item ${index + 1}`,
    value: Math.floor(Math.random() * 1000),
  }))

export function ScrollableTableDemo() {
  // The function is passed uncalled, so React uses it only for the initial state and the random
  // values survive re-renders.
  const [rows] = useState(randomItems)
  return (
    <Table
      rowKey="id"
      columns={[{ key: 'id', header: 'ID', width: 60 }, NAME, { key: 'value', header: 'Value', align: 'right' }]}
      data={rows}
      scrollable={300}
      stickyHeader
    />
  )
}
