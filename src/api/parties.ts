/*
 * Typed server calls for parties, their members, activity and statistics, together with the filter
 * type of the party list. The query modules wrap several of the reads and cache them; writes are
 * called directly and leave the cache as it is.
 */
import { jsonEndpoint } from './endpoint'
import type { DataList, PagedList, PageQuery } from './paging'
import type { ActivityFilter, BorrowableParty, PartyActivity } from './records/activity'
import type {
  DischargeGroupColors,
  Party,
  PartyInput,
  PartyMemberInput,
  PartyMemberUpdate,
  PartyUpdate,
  PartyWithMembers,
} from './records/party'
import type {
  AllTimeStatistics,
  DayRangeQuery,
  MemberStats,
  PartiesStatisticsQuery,
  PartiesStatisticsReport,
  PartyEventDate,
  StatSnapshot,
  StatSnapshotInput,
  WeeklyStatistics,
} from './records/partyStatistics'

/**
 * The whole filter goes into both the request and the cache key of partiesListQuery, so a field
 * added here also splits the cached lists.
 */
export interface PartyFilter extends PageQuery {
  search?: string
  /**
   * Left out, the order is the server's own choice.
   */
  sortedBy?: 'classes'
}

/**
 * Words such as 'activity' and 'statistics' stand directly under /parties where getOne has its id,
 * so those calls span parties, while the same word after the id concerns one party. The id may
 * also be 'own', for the signed-in user's party. `approved_only` is either the text 'true' or
 * absent. getAvailableForBorrow wraps its rows in `parties`, not in `data` like the other lists.
 */
export const partiesApi = {
  getList: jsonEndpoint<PagedList<Party>, { query: PartyFilter }>('get', '/parties'),
  getOne: jsonEndpoint<PartyWithMembers>('get', '/parties/:id'),
  create: jsonEndpoint<Party, { body: PartyInput }>('post', '/parties'),
  update: jsonEndpoint<Party, { body: PartyUpdate }>('put', '/parties/:id'),
  delete: jsonEndpoint('delete', '/parties/:id'),
  getDischargeGroupColors: jsonEndpoint<DischargeGroupColors>('get', '/parties/discharge-group-colors'),
  updateDischargeGroupColors: jsonEndpoint<DischargeGroupColors, { body: DischargeGroupColors }>(
    'put',
    '/parties/discharge-group-colors',
  ),
  saveStatistics: jsonEndpoint<unknown, { body: StatSnapshotInput }>('post', '/parties/:id/save-statistics'),
  getStatSnapshots: jsonEndpoint<DataList<StatSnapshot>>('get', '/parties/:id/stat-snapshots'),
  getActivity: jsonEndpoint<PagedList<PartyActivity>, { query: ActivityFilter }>('get', '/parties/:id/activity'),
  getAllActivity: jsonEndpoint<PagedList<PartyActivity>, { query: ActivityFilter }>('get', '/parties/activity'),
  getActivityById: jsonEndpoint<PartyActivity>('get', '/parties/activity/:activityId'),
  getStatistics: jsonEndpoint<WeeklyStatistics, { query: { months: string; eventTypeIds?: string[] } }>(
    'get',
    '/parties/:id/statistics',
  ),
  getAllStatistics: jsonEndpoint<PartiesStatisticsReport, { query: PartiesStatisticsQuery }>(
    'get',
    '/parties/statistics',
  ),
  getAllTimeStatistics: jsonEndpoint<AllTimeStatistics>('get', '/parties/:id/all-time-statistics'),
  getMemberStats: jsonEndpoint<DataList<MemberStats>, { query: DayRangeQuery & { approved_only?: 'true' } }>(
    'get',
    '/parties/:id/member-stats',
  ),
  getEventDates: jsonEndpoint<DataList<PartyEventDate>, { query: DayRangeQuery }>('get', '/parties/:id/event-dates'),
  getAvailableForBorrow: jsonEndpoint<{ parties: BorrowableParty[] }>('get', '/parties/:id/available-for-borrow'),
  createMember: jsonEndpoint<unknown, { body: PartyMemberInput }>('post', '/parties/:id/members'),
  updateMember: jsonEndpoint<unknown, { body: PartyMemberUpdate }>('put', '/parties/:id/members/:partyMemberId'),
  deleteMember: jsonEndpoint('delete', '/parties/:id/members/:partyMemberId'),
  setSubLeader: jsonEndpoint('post', '/parties/:id/members/:partyMemberId/sub-leader'),
}
