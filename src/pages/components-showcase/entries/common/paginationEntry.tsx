/*
 * Describes the Pagination component for the showcase. Pagination is controlled from outside, so
 * PaginationDemo holds the page and row count in state and the demos differ just in their starting
 * values.
 */
import { useState } from 'react'
import { Pagination } from '@/components/Pagination/Pagination'
import type { ShowcaseEntry } from '../../types'

interface PaginationDemoProps {
  totalPages: number
  startPage: number
  startRows?: number
  showSelect?: boolean
}

/**
 * The start values seed the state on mount and are ignored afterwards. What remains in rest,
 * totalPages and showSelect, goes straight through.
 */
function PaginationDemo({ startPage, startRows, ...rest }: PaginationDemoProps) {
  const [page, setPage] = useState(startPage)
  // Without startRows this stays undefined and the change handler is withheld too; a startRows of
  // 0 would also count as absent there. Changing the rows does not recompute totalPages.
  const [rows, setRows] = useState(startRows)
  return (
    <Pagination
      {...rest}
      currentPage={page}
      onChange={setPage}
      rowsPerPage={rows}
      onRowsPerPageChange={startRows ? setRows : undefined}
    />
  )
}

export const paginationEntry: ShowcaseEntry = {
  id: 'pagination',
  name: 'Pagination',
  category: 'common',
  description: 'Page navigation controls with optional page select and rows per page.',
  props: [
    { name: 'currentPage', type: 'number', required: true, description: 'Counted from 1' },
    { name: 'totalPages', type: 'number', required: true, description: 'How many there are' },
    { name: 'onChange', type: '(page: number) => void', required: true, description: 'Reports the chosen page' },
  ],
  demos: [
    { title: 'Default', fullWidth: true, render: () => <PaginationDemo totalPages={10} startPage={5} /> },
    {
      title: 'Many Pages (with ellipsis)',
      fullWidth: true,
      // Page 15 of 50 lies far from both ends, so there are pages to skip on either side.
      render: () => <PaginationDemo totalPages={50} startPage={15} />,
    },
    {
      title: 'With Page Select',
      fullWidth: true,
      render: () => <PaginationDemo totalPages={20} startPage={3} showSelect />,
    },
    {
      title: 'With Rows Per Page',
      fullWidth: true,
      render: () => <PaginationDemo totalPages={10} startPage={1} startRows={10} />,
    },
    {
      title: 'Full Featured',
      fullWidth: true,
      render: () => <PaginationDemo totalPages={100} startPage={5} startRows={25} showSelect />,
    },
  ],
}
