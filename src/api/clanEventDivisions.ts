import type { ClanSkillType } from '@tarnwick/common'
import { jsonEndpoint, multipartEndpoint } from './endpoint'
import type { ActivityReportRequest } from './records/activity'
import type { ClanEventDivision } from './records/event'

export const clanEventDivisionsApi = {
  getList: jsonEndpoint('get', '/clan-events/:eventId/divisions'),
  getOne: jsonEndpoint<ClanEventDivision>('get', '/clan-event-divisions/:id'),
  create: jsonEndpoint('post', '/clan-event-divisions'),
  update: jsonEndpoint('put', '/clan-event-divisions/:id'),
  addParties: jsonEndpoint('post', '/clan-event-divisions/:id/parties'),
  delete: jsonEndpoint('delete', '/clan-event-divisions/:id'),
  getAvailableParties: jsonEndpoint('get', '/clan-events/:id/availability'),
  getAvailablePartiesForDivision: jsonEndpoint('get', '/clan-events/:id/availability'),
  getParty: jsonEndpoint('get', '/clan-event-divisions/:id/party/:partyId'),
  updateParty: jsonEndpoint('put', '/clan-event-divisions/:id/party/:partyId'),
  activateSkill: jsonEndpoint<unknown, { body: { type: ClanSkillType } }>(
    'put',
    '/clan-event-divisions/:id/party/:partyId/use',
  ),
  refreshSkill: jsonEndpoint<unknown, { body: { type: ClanSkillType } }>(
    'put',
    '/clan-event-divisions/:id/party/:partyId/refresh',
  ),
  updatePartyActivity: multipartEndpoint<unknown, { body: ActivityReportRequest }>(
    'put',
    '/clan-event-divisions/:id/party/:partyId/activity',
  ),
  extractMemberActivity: multipartEndpoint('post', '/clan-event-divisions/:id/party/:partyId/activity/extract'),
  getActivityReport: jsonEndpoint('get', '/clan-event-divisions/activity-report'),
  getColumnSettings: jsonEndpoint('get', '/clan-event-divisions/column-settings'),
  updateColumnSettings: jsonEndpoint('put', '/clan-event-divisions/column-settings'),
}
