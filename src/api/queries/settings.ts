import { queryOptions } from '@tanstack/react-query'
import { queryKeys } from '../queryKeys'
import { settingsApi } from '../settings'

/** Every setting of the clan; pick one with `findSetting`. */
export const settingsQuery = queryOptions({
  queryKey: queryKeys.settings,
  queryFn: () => settingsApi.getList({ query: { page: '1', limit: '10' } }),
})
