import { jsonEndpoint } from './endpoint'
import type { PagedList } from './paging'
import type { PartyActivity } from './records/activity'
import type { DischargeGroupColors, Party, PartyWithMembers } from './records/party'

export const partiesApi = {
  getList: jsonEndpoint<PagedList<Party>>('get', '/parties'),
  getOne: jsonEndpoint<PartyWithMembers>('get', '/parties/:id'),
  create: jsonEndpoint('post', '/parties'),
  update: jsonEndpoint('put', '/parties/:id'),
  delete: jsonEndpoint('delete', '/parties/:id'),
  getDischargeGroupColors: jsonEndpoint<DischargeGroupColors>('get', '/parties/discharge-group-colors'),
  updateDischargeGroupColors: jsonEndpoint('put', '/parties/discharge-group-colors'),
  saveStatistics: jsonEndpoint('post', '/parties/:id/save-statistics'),
  getStatSnapshots: jsonEndpoint('get', '/parties/:id/stat-snapshots'),
  getActivity: jsonEndpoint<PagedList<PartyActivity>>('get', '/parties/:id/activity'),
  getAllActivity: jsonEndpoint<PagedList<PartyActivity>>('get', '/parties/activity'),
  getActivityById: jsonEndpoint<PartyActivity>('get', '/parties/activity/:activityId'),
  getStatistics: jsonEndpoint('get', '/parties/:id/statistics'),
  getAllStatistics: jsonEndpoint('get', '/parties/statistics'),
  getAllTimeStatistics: jsonEndpoint('get', '/parties/:id/all-time-statistics'),
  getMemberStats: jsonEndpoint('get', '/parties/:id/member-stats'),
  getEventDates: jsonEndpoint('get', '/parties/:id/event-dates'),
  getAvailableForBorrow: jsonEndpoint('get', '/parties/:id/available-for-borrow'),
  createMember: jsonEndpoint('post', '/parties/:id/members'),
  updateMember: jsonEndpoint('put', '/parties/:id/members/:partyMemberId'),
  deleteMember: jsonEndpoint('delete', '/parties/:id/members/:partyMemberId'),
  setSubLeader: jsonEndpoint('post', '/parties/:id/members/:partyMemberId/sub-leader'),
}
