import type { QueryClient, QueryKey } from '@tanstack/react-query'
import { queryKeys } from './queryKeys'

/** Marks the keys stale without waiting for the fetches that follow. */
export function invalidateKeys(client: QueryClient, keys: readonly QueryKey[]): void {
  for (const queryKey of keys) void client.invalidateQueries({ queryKey })
}

/** Everything that shows a member. */
export function invalidateMemberQueries(client: QueryClient): void {
  invalidateKeys(client, [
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
  ])
}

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
