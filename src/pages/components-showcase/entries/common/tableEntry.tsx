/*
 * Presents the data table in the showcase, from plain rows to sorting, selection, expansion,
 * paging and scrolling. Demos without state configure the table right here from the constant rows
 * above the entry. Those that need hooks are imported as components and merely placed in a column.
 * Every sample row has an id, and every table here uses it as rowKey, so ids must stay unique
 * within each list.
 */
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { Progress } from '@/components/Progress/Progress'
import { Status } from '@/components/Status/Status'
import { Table } from '@/components/Table/Table'
import { Typography } from '@/components/Typography/Typography'
import { Column } from '../../demo/layout'
import type { ShowcaseEntry } from '../../types'
import {
  CENTRED_ID,
  EMAIL,
  NAME,
  PagedTableDemo,
  ScrollableTableDemo,
  SelectableTableDemo,
  SortableTableDemo,
} from './tableDemos'

/**
 * Used by both the default and the loading demo, so the two show the same headers.
 */
const PERSON_COLUMNS = [NAME, EMAIL, { key: 'role', header: 'Role' }]
const PEOPLE = [
  { id: 1, name: 'Alma Reed', email: 'alma@example.com', role: 'Admin' },
  { id: 2, name: 'Bertil Stone', email: 'bertil@example.com', role: 'User' },
  { id: 3, name: 'Cora Vale', email: 'cora@example.com', role: 'Editor' },
]
/**
 * The annotation gives the empty list the row type of PEOPLE, which an empty literal could not
 * supply by itself. It serves the loading and the empty demos.
 */
const NOBODY: typeof PEOPLE = []
const ORDERS = [
  { id: 1, name: 'Order #1001', total: '$150.00', items: 3, details: 'Laptop, Mouse, Keyboard' },
  { id: 2, name: 'Order #1002', total: '$89.99', items: 1, details: 'Headphones' },
  { id: 3, name: 'Order #1003', total: '$245.50', items: 5, details: 'Monitor, Cable, Stand, Webcam, Microphone' },
]
const PAGES = [
  { id: 1, name: 'Dashboard', path: '/dashboard', visits: 1250 },
  { id: 2, name: 'Settings', path: '/settings', visits: 340 },
  { id: 3, name: 'Profile', path: '/profile', visits: 890 },
]
/**
 * The as const narrows status to its three literal values, which lets the status column index
 * STATUS_COLORS with it. It also makes the rows readonly.
 */
const TASKS = [
  { id: 1, name: 'Alma', status: 'active', progress: 75 },
  { id: 2, name: 'Bertil', status: 'pending', progress: 30 },
  { id: 3, name: 'Cora', status: 'inactive', progress: 100 },
] as const
/**
 * Maps each task status to a badge colour, so pending becomes warning. A status added to TASKS
 * needs a key here, or the lookup in the status column no longer type-checks.
 */
const STATUS_COLORS = { active: 'success', pending: 'warning', inactive: 'default' } as const
const PRODUCTS = [
  { id: 1, name: 'Product A', qty: 10, price: '$99.99' },
  { id: 2, name: 'Product B', qty: 5, price: '$149.99' },
  { id: 3, name: 'Product C', qty: 20, price: '$29.99' },
]

export const tableEntry: ShowcaseEntry = {
  id: 'table',
  name: 'Table',
  category: 'common',
  description: 'Data table with sorting, selection, expandable rows, pagination, and loading states.',
  props: [
    { name: 'columns', type: 'TableColumn[]', required: true, description: 'What each row shows' },
    { name: 'data', type: 'Row[]', required: true, description: 'The rows' },
    { name: 'rowKey', type: 'string | (row) => RowKey', required: true, description: 'Tells rows apart' },
  ],
  demos: [
    {
      title: 'Default',
      fullWidth: true,
      render: () => (
        <Column>
          <Table rowKey="id" columns={PERSON_COLUMNS} data={PEOPLE} />
        </Column>
      ),
    },
    {
      title: 'Sortable Columns',
      fullWidth: true,
      // The sort state lives in a component because render is a plain function: hooks called
      // directly in it would belong to whichever component happened to call it.
      render: () => (
        <Column>
          <SortableTableDemo />
        </Column>
      ),
    },
    {
      title: 'Selectable Rows',
      fullWidth: true,
      render: () => (
        <Column>
          <SelectableTableDemo />
        </Column>
      ),
    },
    {
      title: 'Expandable Rows',
      fullWidth: true,
      // Three of the order's fields become columns; details is left out of them and appears only
      // in the expanded part.
      render: () => (
        <Column>
          <Table
            rowKey="id"
            data={ORDERS}
            columns={[
              { key: 'name', header: 'Order' },
              { key: 'total', header: 'Total', align: 'right' },
              { key: 'items', header: 'Items', align: 'center' },
            ]}
            expandable={{
              // Receives the whole order, not just the fields with columns, which is how it
              // reaches details. Order #1002 expands to Headphones.
              render: (order) => (
                <Column gap={4} padding="8px 0">
                  <Typography type="s-midi" color="secondary">
                    Order Details:
                  </Typography>
                  <Typography type="m-body">{order.details}</Typography>
                </Column>
              ),
            }}
          />
        </Column>
      ),
    },
    {
      title: 'Clickable Rows',
      fullWidth: true,
      // The handler gets the row object, so clicking the second row alerts "Clicked: Settings".
      render: () => (
        <Column>
          <Table
            rowKey="id"
            data={PAGES}
            columns={[
              { key: 'name', header: 'Page' },
              { key: 'path', header: 'Path' },
              { key: 'visits', header: 'Visits', align: 'right' },
            ]}
            onRowClick={(row) => alert(`Clicked: ${row.name}`)}
          />
        </Column>
      ),
    },
    {
      title: 'Custom Cell Rendering',
      fullWidth: true,
      // NAME has no render function and shows the field as it is, while the other two columns turn
      // their field into a component.
      render: () => (
        <Column>
          <Table
            rowKey="id"
            data={TASKS}
            columns={[
              NAME,
              {
                key: 'status',
                header: 'Status',
                // The status is used twice, as the lookup key for the colour and as the visible
                // text: Alma's active gives a success badge reading "active".
                render: ({ status }) => <Status color={STATUS_COLORS[status]}>{status}</Status>,
              },
              {
                key: 'progress',
                header: 'Progress',
                align: 'center',
                // The bar is labelled with the person's name, which tells the three bars apart for
                // screen readers.
                render: (task) => <Progress value={task.progress} aria-label={task.name} />,
              },
            ]}
          />
        </Column>
      ),
    },
    {
      title: 'Loading State',
      fullWidth: true,
      // There are no rows to count while loading, so loadingRows states how many placeholders to
      // show.
      render: () => (
        <Column>
          <Table rowKey="id" columns={PERSON_COLUMNS} data={NOBODY} isLoading loadingRows={5} />
        </Column>
      ),
    },
    {
      title: 'Empty State',
      fullWidth: true,
      // The same empty list as in the loading demo, but without isLoading, so the emptyState
      // element takes the place of rows.
      render: () => (
        <Column>
          <Table
            rowKey="id"
            columns={[NAME, EMAIL]}
            data={NOBODY}
            emptyState={<EmptyState title="No users found" description="Try adjusting your search criteria" />}
          />
        </Column>
      ),
    },
    {
      title: 'With Pagination',
      fullWidth: true,
      // The page number is kept inside PagedTableDemo, so it starts again at 1 whenever the demo
      // is mounted anew.
      render: () => (
        <Column>
          <PagedTableDemo />
        </Column>
      ),
    },
    {
      title: 'Scrollable',
      fullWidth: true,
      // The component draws its random values at mount, so they differ from one mount to the next.
      render: () => (
        <Column>
          <ScrollableTableDemo />
        </Column>
      ),
    },
    {
      title: 'Column Alignment & Width',
      fullWidth: true,
      // Three columns have fixed widths of 60, 100 and 120; Product Name sets none. Alignment is
      // also per column, with prices to the right.
      render: () => (
        <Column>
          <Table
            rowKey="id"
            data={PRODUCTS}
            columns={[
              CENTRED_ID,
              { key: 'name', header: 'Product Name' },
              { key: 'qty', header: 'Quantity', width: 100, align: 'center' },
              { key: 'price', header: 'Price', width: 120, align: 'right' },
            ]}
          />
        </Column>
      ),
    },
  ],
}
