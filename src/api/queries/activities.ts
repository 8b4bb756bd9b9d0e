/*
 * Query options that load one activity by its number and cache it under a key of its own.
 */
import { queryOptions } from '@tanstack/react-query'
import { partiesApi } from '../parties'
import { queryKeys } from '../queryKeys'

/** One party's report. */
export const activityQuery = (activityId: number) =>
  queryOptions({
    queryKey: queryKeys.partiesActivity.byId(activityId),
    queryFn: () => partiesApi.getActivityById({ params: { activityId } }),
  })
