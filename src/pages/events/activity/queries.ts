/*
 * Connects the activity pages to the API: a cached query for the parties a given party can borrow
 * from, and the one call that writes a report.
 */
import { queryOptions } from '@tanstack/react-query'
import { clanEventDivisionsApi } from '@/api/clanEventDivisions'
import { partiesApi } from '@/api/parties'
import { queryKeys } from '@/api/queryKeys'
import type { ActivityReportRequest, PartyActivity } from '@/api/records/activity'

export const borrowablePartiesQuery = (partyId: number) =>
  queryOptions({
    queryKey: queryKeys.availableForBorrow.byParty(partyId),
    // Passing the signal on lets the query library abort the request when its result is no longer
    // needed.
    queryFn: ({ signal }) => partiesApi.getAvailableForBorrow({ params: { id: partyId }, signal }),
  })

/** Files, corrects, approves or rejects a report. */
export function writeReport(
  { clanEventDivisionId, partyId }: Pick<PartyActivity, 'clanEventDivisionId' | 'partyId'>,
  body: ActivityReportRequest,
) {
  return clanEventDivisionsApi.updatePartyActivity({ params: { id: clanEventDivisionId, partyId }, body })
}
