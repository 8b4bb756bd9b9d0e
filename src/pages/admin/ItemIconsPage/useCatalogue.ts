/*
 * Holds the state behind the item icon list and loads the matching page from the server. The
 * categories are read from the address, the rows per page are persisted, and the search text and
 * page number live in component state. Together they form the query key, so changing any of them
 * selects another query. The query options are returned as well, which lets the edit form read the
 * same list again.
 */
import { keepPreviousData, queryOptions, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useSearchParams } from 'react-router'
import { itemIconsApi } from '@/api/itemIcons'
import { queryKeys } from '@/api/queryKeys'
import { usePersistedState } from '@/hooks/usePersistedState'
import { type CategoryFilterValue, parseCategoryParam } from './categories'

const ROWS_PER_PAGE_OPTIONS = [25, 50, 100]

export type CatalogueQuery = ReturnType<typeof useCatalogue>['query']

/** The catalogue's page under the current search and categories. The categories live in the address. */
export function useCatalogue() {
  const [params, setParams] = useSearchParams()
  const [searchText, setSearchText] = useState('')
  const [page, setPage] = useState(1)
  const [rowsPerPage, setRowsPerPage] = usePersistedState('admin-item-icons', 50)
  // The query uses the trimmed text, so a trailing space does not start another request.
  const search = searchText.trim()
  const categories = parseCategoryParam(params.get('category'))

  const query = queryOptions({
    queryKey: queryKeys.adminItemIcons.list(search, categories, page, rowsPerPage),
    queryFn: () =>
      itemIconsApi.list({
        query: {
          page: String(page),
          limit: String(rowsPerPage),
          search: search || undefined,
          category: categories.join(',') || undefined,
        },
      }),
  })
  // The previous rows stay visible while another page or filter loads. This option is added here
  // and is not part of the returned `query`.
  const { data, isLoading, isPlaceholderData } = useQuery({ ...query, placeholderData: keepPreviousData })

  // If page 3 is open and the total falls to 2, the page becomes 2; with a total of 0 it settles
  // on 1. Placeholder data is passed over because its total belongs to the previous query.
  const totalPages = data?.pagination.totalPages ?? 0
  // Deleting the only item of the last page takes that page away.
  if (data && !isPlaceholderData && page > Math.max(totalPages, 1)) setPage(Math.max(totalPages, 1))

  // Returning to page 1 matters because the new result may have fewer pages than the one being
  // left.
  function changeSearch(text: string) {
    setSearchText(text)
    setPage(1)
  }

  function changeCategories(values: CategoryFilterValue[]) {
    // Replacing the history entry keeps filter clicks out of the Back button's path. The new
    // object stands for the whole query string, so other parameters are dropped.
    setParams(values.length > 0 ? { category: values.join(',') } : {}, { replace: true })
    setPage(1)
  }

  function changeRowsPerPage(rows: number) {
    setRowsPerPage(rows)
    setPage(1)
  }

  return {
    /** What the page shows, to be read again. */
    query,
    items: data?.data ?? [],
    counts: data?.categoryCounts ?? [],
    isLoading,
    searchText,
    search,
    changeSearch,
    categories,
    changeCategories,
    pagination:
      totalPages > 0
        ? {
            currentPage: page,
            totalPages,
            onChange: setPage,
            showSelect: true,
            rowsPerPage,
            rowsPerPageOptions: ROWS_PER_PAGE_OPTIONS,
            onRowsPerPageChange: changeRowsPerPage,
          }
        : undefined,
  }
}
