import type { InferDataFromTag, QueryClient, QueryKey } from '@tanstack/react-query'
import { queryKeys } from './queryKeys'

/** Marks the keys stale without waiting for the fetches that follow. */
export function invalidateKeys(client: QueryClient, keys: readonly QueryKey[]): void {
  for (const queryKey of keys) void client.invalidateQueries({ queryKey })
}

/** Everything that shows a member. */
export const MEMBER_KEYS = [
  queryKeys.me,
  queryKeys.partyManager.all,
  queryKeys.partyPopoverDetails.all,
  queryKeys.partyMemberStats.all,
  queryKeys.membersTable.all,
  queryKeys.partiesActivity.all,
  queryKeys.myPartyActivity.all,
  queryKeys.leadershipMembers.all,
  queryKeys.availableForBorrow.all,
  queryKeys.boostCheck.all,
  queryKeys.boostCheckParties,
]

export const invalidateMemberQueries = (client: QueryClient) => invalidateKeys(client, MEMBER_KEYS)

/** Everything that is computed from activity reports. */
export function invalidateActivityQueries(client: QueryClient): void {
  invalidateKeys(client, [
    queryKeys.partiesActivity.all,
    queryKeys.myPartyActivity.all,
    queryKeys.clanEvents.all,
    queryKeys.clanEventDivisions.all,
    queryKeys.partyWeeklyStatistics.all,
    queryKeys.partyAllTimeStatistics.all,
    queryKeys.partyManagerStatistics.all,
    queryKeys.partiesStatistics.all,
    queryKeys.partyPopoverStatistics.all,
    queryKeys.partyMemberStats.all,
    queryKeys.clanDropSplittingReport.all,
    queryKeys.dropSplitBeta.explanationAll,
  ])
}

/**
 * Puts what a write answered into the cache. A read that is under way, or still owed, may be older than the answer or
 * bring what the answer does not, so it starts anew.
 */
export async function applyAnswer<Key extends QueryKey, Data = InferDataFromTag<unknown, Key>>(
  client: QueryClient,
  queryKey: Key,
  change: (data: Data | undefined) => Data | undefined,
): Promise<void> {
  const state = client.getQueryState(queryKey)
  const isReadOwed = state?.fetchStatus === 'fetching' || state?.isInvalidated
  await client.cancelQueries({ queryKey, exact: true })
  // All else in the data is as old as it was.
  client.setQueryData<Data>(queryKey, change, { updatedAt: state?.dataUpdatedAt || undefined })
  if (isReadOwed) void client.invalidateQueries({ queryKey, exact: true })
}
