/*
 * Checks the table as a user meets it, through clicks, roles and visible text: the sort cycle,
 * select-all, which clicks count as the row's, columns folded into cards, and which rows are drawn
 * again. The layout hook is mocked, so a test chooses between rows and cards without a real screen
 * size. The tests share three records and a base set of props.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { beforeEach, expect, test, vi } from 'vitest'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { Table } from './Table'
import type { TableColumn } from './types'

vi.mock('@/hooks/useIsMobileLayout')
// Resets the layout each time, so the card test's true does not carry over. The void matters:
// Vitest runs a function returned from beforeEach as a cleanup, and mockReturnValue returns the
// mock.
beforeEach(() => void vi.mocked(useIsMobileLayout).mockReturnValue(false))

const data = [
  { id: 1, name: 'Ash', kills: 0 },
  { id: 2, name: 'Birch', kills: 7 },
  { id: 3, name: 'Cedar', kills: 9 },
]
type Row = (typeof data)[number]
const name: TableColumn<Row> = { key: 'name', header: 'Name', sortable: true }
const base = { data, rowKey: 'id', columns: [name] } as const

// The last case is sorted by another column, so Name starts at asc and does not go on to desc.
test.each([
  ['name', null, 'asc'],
  ['name', 'asc', 'desc'],
  ['name', 'desc', null],
  ['kills', 'asc', 'asc'],
] as const)('sorted by %s %s, a click on Name asks for %s', async (sortKey, sortDirection, wanted) => {
  const onSortChange = vi.fn()
  render(<Table {...base} sortKey={sortKey} sortDirection={sortDirection} onSortChange={onSortChange} />)
  await userEvent.click(screen.getByRole('button', { name: 'Name' }))
  expect(onSortChange.mock.calls).toEqual([['name', wanted]])
})

test('select-all leaves out the rows that cannot be selected', async () => {
  const onSelectionChange = vi.fn()
  render(
    <Table
      {...base}
      selectable
      selectedRows={[1]}
      isRowSelectable={(row) => row.id !== 2}
      onSelectionChange={onSelectionChange}
    />,
  )
  const all = screen.getByRole('checkbox', { name: 'Select all' })
  // Of the rows that can be selected, 1 and 3, only 1 is, which makes the box partial.
  expect(all).toBePartiallyChecked()
  await userEvent.click(all)
  expect(onSelectionChange).toHaveBeenCalledWith([1, 3])
})

test('the box, the expand button and a clickable cell are not the row', async () => {
  const onRowClick = vi.fn()
  const onCellClick = vi.fn()
  render(
    <Table
      {...base}
      data={data.slice(0, 1)}
      columns={[name, { key: 'kills', onCellClick }]}
      selectable
      expandable={{ render: () => 'More' }}
      onRowClick={onRowClick}
    />,
  )
  await userEvent.click(screen.getByRole('checkbox', { name: 'Select row' }))
  await userEvent.click(screen.getByRole('button', { name: 'Expand' }))
  // This is the kills value of the first record, so the test also shows that a 0 is drawn and not
  // treated as empty.
  await userEvent.click(screen.getByText('0'))
  expect(screen.getByText('More')).toBeVisible()
  expect(onCellClick).toHaveBeenCalledOnce()
  expect(onRowClick).not.toHaveBeenCalled()

  await userEvent.click(screen.getByText('Ash'))
  // The click before leaves the focus on the row, so Enter counts as a second row click and the
  // same record is reported twice.
  await userEvent.keyboard('{Enter}')
  expect(onRowClick.mock.calls).toEqual([[data[0]], [data[0]]])
})

test('a card folds some columns away and drops others', async () => {
  vi.mocked(useIsMobileLayout).mockReturnValue(true)
  const columns: TableColumn<Row>[] = [
    name,
    { key: 'kills', header: 'Kills', mobilePlacement: 'details' },
    { key: 'id', mobilePlacement: 'hidden' },
  ]
  render(<Table {...base} data={data.slice(1, 2)} columns={columns} />)
  expect(screen.getByRole('button', { name: 'Name' })).toBeVisible()
  // Folded values are not in the DOM until the card opens. The query form is needed here, as
  // getByText would throw when it finds nothing.
  expect(screen.queryByText('7')).toBeNull()
  await userEvent.click(screen.getByRole('button', { name: 'Expand' }))
  expect(screen.getByText('7')).toBeVisible()
  expect(screen.queryByText('2')).toBeNull()
})

test('selecting a row draws only that row again', () => {
  const draw = vi.fn((row: Row) => row.name)
  // Made once, outside the renders: a new array would change the table's shape and with it every
  // row's props.
  const columns = [{ key: 'name', render: draw }]
  // The onRowClick here is a new function on every render, which must not cause the rows to be
  // drawn again.
  const table = (selected: number[]) => (
    <Table {...base} columns={columns} selectable selectedRows={selected} onRowClick={() => {}} />
  )
  const { rerender } = render(table([]))
  // Drops the calls of the first render, so only the redraw is counted.
  draw.mockClear()
  rerender(table([2]))
  expect(draw.mock.calls).toEqual([[data[1]]])
})
