/*
 * Keeps the filter, page and page size of the recruiting list and fetches the matching page.
 * Changing the filter or the page size returns to page 1, since the old page number means nothing
 * in the new list. The page size is persisted; the filter and page last as long as the component.
 */
import { type CharacterClass, RecruitingType } from '@tarnwick/common'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { usePersistedState } from '@/hooks/usePersistedState'
import { lastPageOf } from '../lastPage'
import { entriesQuery } from './queries'
import { type RecruitingStatusFilter, statusFilterQuery } from './statuses'

const SMALLEST_PAGE = 12
const PAGE_SIZES = [SMALLEST_PAGE, 24, 48]

export interface EntryFilter {
  type: RecruitingType
  status: RecruitingStatusFilter
  search: string
  classes: CharacterClass[]
}

const FIRST_FILTER: EntryFilter = { type: RecruitingType.MEMBER, status: 'OPEN', search: '', classes: [] }

/** One page of applications or of posts, with the filter that chose it. */
export function useEntryList() {
  const [filter, setFilter] = useState(FIRST_FILTER)
  const [page, setPage] = useState(1)
  const [rowsPerPage, storeRowsPerPage] = usePersistedState('recruiting', SMALLEST_PAGE)
  const showsPosts = filter.type === RecruitingType.PARTY

  // Posts are asked for without search or status, yet both stay in the filter and apply again when
  // applications return.
  const list = useQuery(
    entriesQuery({
      page: String(page),
      limit: String(rowsPerPage),
      type: filter.type,
      class: filter.classes,
      search: showsPosts ? '' : filter.search.trim(),
      status: showsPosts ? undefined : statusFilterQuery(filter.status),
    }),
  )
  const lastPage = lastPageOf(list, rowsPerPage)
  // Corrects the page during render when rows have gone: at 12 per page, a drop from 13 rows to 12
  // moves page 2 to page 1. While the total is unknown lastPage is infinite, so nothing moves.
  if (page > lastPage) setPage(lastPage)

  // Paging depends on this exceeding 12, not the chosen size: 20 rows at 48 per page still show
  // it, so a smaller size can be picked.
  const total = list.data?.pagination?.totalRows ?? 0
  return {
    filter,
    changeFilter(change: Partial<EntryFilter>) {
      setFilter((current) => ({ ...current, ...change }))
      setPage(1)
    },
    showsPosts,
    entries: list.data?.data ?? [],
    isLoading: list.isLoading,
    total,
    pagination: total > SMALLEST_PAGE && {
      currentPage: page,
      totalPages: Math.ceil(total / rowsPerPage),
      rowsPerPage,
      rowsPerPageOptions: PAGE_SIZES,
      onChange: setPage,
      onRowsPerPageChange(count: number) {
        storeRowsPerPage(count)
        setPage(1)
      },
    },
  }
}
