import type { UseQueryResult } from '@tanstack/react-query'
import type { PagedList } from '@/api/paging'

/**
 * The number of the list's last page, by the server's latest word; infinite while that is unknown.
 * A page beyond it has lost its rows and should step back.
 */
export function lastPageOf(list: UseQueryResult<PagedList<unknown>>, rowsPerPage: number): number {
  const total = list.isFetching || list.isPlaceholderData ? undefined : list.data?.pagination?.totalRows
  return total === undefined ? Infinity : Math.max(Math.ceil(total / rowsPerPage), 1)
}
