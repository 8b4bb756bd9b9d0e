/*
 * Holds the state behind the member table: filters, page, page size and ticked ids, and the query
 * built from them. Any change to the first three gives a new query key and so a new request, while
 * the previous rows stay visible until the answer comes. Answers pass through useKeptRows before
 * ticks are matched against them. Searching, choosing a party or turning the page clears the
 * ticks; sorting and the online filter keep them.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { queryKeys } from '@/api/queryKeys'
import { usersApi } from '@/api/users'
import type { SortDirection } from '@/components/Table/types'
import { usePersistedState } from '@/hooks/usePersistedState'
import { lastPageOf } from '../lastPage'
import { useKeptRows } from './useKeptRows'

interface RosterFilter {
  search: string
  partyId: string
  onlineOnly: boolean
  /**
   * Null means no sorting by activity, and the parameter is then left out of the request.
   */
  activity: SortDirection
}

/**
 * Steps from null to 'desc', then 'asc', then back to null.
 */
function nextActivitySort(sort: SortDirection): SortDirection {
  if (sort === null) return 'desc'
  return sort === 'desc' ? 'asc' : null
}

export type Roster = ReturnType<typeof useRoster>

/** One page of the member list, with the filters that chose it and the rows ticked on it. */
export function useRoster() {
  const [filter, setFilter] = useState<RosterFilter>({ search: '', partyId: '', onlineOnly: false, activity: null })
  // Counted from 0 here, whereas the request and the pagination control count from 1.
  const [page, setPage] = useState(0)
  const [rowsPerPage, storeRowsPerPage] = usePersistedState('members', 10)
  const [selectedIds, setSelectedIds] = useState<number[]>([])

  const list = useQuery({
    queryKey: queryKeys.membersTable.list({ ...filter, page, rowsPerPage }),
    queryFn: ({ signal }) =>
      usersApi.getList({
        query: {
          page: String(page + 1),
          limit: String(rowsPerPage),
          search: filter.search,
          partyId: filter.partyId || undefined,
          online: filter.onlineOnly ? 'true' : undefined,
          activity: filter.activity ?? undefined,
        },
        signal,
      }),
    placeholderData: keepPreviousData,
  })
  const lastPage = lastPageOf(list, rowsPerPage)
  // Steps back when the list has become shorter: with page 2 and lastPage 2, the page becomes 1.
  // Setting state while rendering makes React render again at once, and the condition ends the
  // loop. lastPage has to be at least 1, or the page would become -1.
  if (page >= lastPage) setPage(lastPage - 1)

  // Returns to the first page, since the old index means nothing in a reordered or filtered list.
  // Ticks are left alone; narrow clears them itself.
  function rearrange(change: Partial<RosterFilter>) {
    setFilter((current) => ({ ...current, ...change }))
    setPage(0)
  }

  function turnTo(index: number) {
    setPage(index)
    setSelectedIds([])
  }

  const rows = useKeptRows(list.data?.data)
  return {
    filter,
    rows,
    isLoading: list.isLoading,
    /** A ticked row that a filter or the order has moved off the page stays ticked, but nothing acts on it. */
    selected: rows.filter(({ id }) => selectedIds.includes(id)),
    setSelectedIds,
    selectOnPage(ids: number[]) {
      // Ticks on rows that have left the page are carried over. With 3 and 8 ticked and only 3 and
      // 5 shown, choosing 3 and 5 gives 8, 3, 5. An empty choice drops the hidden ones too.
      const elsewhere = selectedIds.filter((id) => !rows.some((row) => row.id === id))
      setSelectedIds(ids.length > 0 ? [...elsewhere, ...ids] : [])
    },
    narrow(change: Partial<Pick<RosterFilter, 'search' | 'partyId'>>) {
      rearrange(change)
      setSelectedIds([])
    },
    toggleOnlineOnly: () => rearrange({ onlineOnly: !filter.onlineOnly }),
    cycleSort: () => rearrange({ activity: nextActivitySort(filter.activity) }),
    pagination: {
      currentPage: page + 1,
      totalPages: Math.ceil((list.data?.pagination?.totalRows ?? 0) / rowsPerPage),
      rowsPerPage,
      onChange: (number: number) => turnTo(number - 1),
      // The same index would show other rows under a new page size, so this starts again from the
      // first page.
      onRowsPerPageChange(count: number) {
        storeRowsPerPage(count)
        turnTo(0)
      },
    },
  }
}
