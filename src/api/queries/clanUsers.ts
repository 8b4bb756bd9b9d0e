/*
 * Query options that load the clan's users as one large page.
 */
import { queryOptions } from '@tanstack/react-query'
import { queryKeys } from '../queryKeys'
import { usersApi } from '../users'

/** The whole clan in one answer. */
export const clanUsersQuery = queryOptions({
  queryKey: queryKeys.membersTable.extract,
  // Complete up to 2000 users, since no second page is requested.
  queryFn: () => usersApi.getList({ query: { page: '1', limit: '2000' } }),
})
