/*
 * Defines the queries for guide lists, a single guide, its comments and the item icon picker,
 * keeping each cache key beside the request that fills it. Every request passes on the query's
 * abort signal. For the lists, `select` hands components the rows while the cache keeps the answer
 * as it came.
 */
import { keepPreviousData, queryOptions } from '@tanstack/react-query'
import { ITEM_CATEGORY_GROUPS, type ItemCategoryGroup } from '@tarnwick/common'
import { guidesApi } from '@/api/guides'
import { itemIconsApi } from '@/api/itemIcons'
import { queryKeys } from '@/api/queryKeys'

const FIRST_PAGE = { limit: '50' }
const ITEM_ICON_PICKER_LIMIT = 48

export const allGuidesQuery = queryOptions({
  queryKey: queryKeys.guides,
  queryFn: ({ signal }) => guidesApi.getAll({ query: FIRST_PAGE, signal }),
  select: ({ data }) => data,
})

export const savedGuidesQuery = queryOptions({
  queryKey: ['guides-saved'],
  queryFn: ({ signal }) => guidesApi.getSaved({ query: FIRST_PAGE, signal }),
  // The answer may be a bare array or an object with `data`. Either way the component gets an
  // array.
  select: (answer) => (Array.isArray(answer) ? answer : answer.data),
})

export const guideQuery = (id: string) =>
  queryOptions({
    queryKey: ['guide', id],
    queryFn: ({ signal }) => guidesApi.getOne({ params: { id }, signal }),
  })

export const guideCommentsQuery = (id: string) =>
  queryOptions({
    queryKey: queryKeys.guideComments(id),
    queryFn: ({ signal }) => guidesApi.getComments({ params: { id }, query: FIRST_PAGE, signal }),
    select: ({ data }) => data,
  })

export function itemIconPickerQuery(search: string, chosenGroup: ItemCategoryGroup | undefined) {
  // A group of categories `a` and `b` is sent as `a,b`. With no group chosen this is undefined.
  const category = ITEM_CATEGORY_GROUPS.find(({ group }) => group === chosenGroup)?.categories.join(',')
  const query = { search: search || undefined, category, limit: String(ITEM_ICON_PICKER_LIMIT) }
  // The last answer stands in while another search or group loads.
  return queryOptions({
    queryKey: queryKeys.itemIconPicker(search, chosenGroup),
    queryFn: ({ signal }) => itemIconsApi.picker({ query, signal }),
    placeholderData: keepPreviousData,
  })
}
