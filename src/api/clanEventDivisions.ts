/*
 * Types the requests for the divisions of a clan event: which parties belong to them, the parties'
 * skill counts and activity, and the report drawn from that activity. A party's data is addressed
 * by the division's id and the party's id together. Activity goes out as multipart, the rest as
 * JSON.
 */
import type { ClanSkillType, SplitMethod } from '@tarnwick/common'
import { jsonEndpoint, multipartEndpoint } from './endpoint'
import type { UnsettledList } from './paging'
import type { ActivityReportRequest } from './records/activity'
import type { ClanDropReport, DropSplitColumnSettings, DropSplitQuery } from './records/dropSplit'
import type { ClanEventDivision, DivisionInput, DivisionPartySkillCounts, SkillCountsInput } from './records/event'
import type { PartySummary } from './records/party'

/**
 * Both availability requests share one path, where :id is the event's id, not a division's; the
 * second adds divisionId to the query. update and addParties take the same partyIds body and
 * differ in verb and path. Using or refreshing a skill sends just its type, while updateParty
 * sends the counts themselves. The report cannot be requested without a split method.
 */
export const clanEventDivisionsApi = {
  getList: jsonEndpoint<UnsettledList<ClanEventDivision>>('get', '/clan-events/:eventId/divisions'),
  getOne: jsonEndpoint<ClanEventDivision>('get', '/clan-event-divisions/:id'),
  create: jsonEndpoint<unknown, { body: DivisionInput }>('post', '/clan-event-divisions'),
  update: jsonEndpoint<unknown, { body: Pick<DivisionInput, 'partyIds'> }>('put', '/clan-event-divisions/:id'),
  addParties: jsonEndpoint<unknown, { body: Pick<DivisionInput, 'partyIds'> }>(
    'post',
    '/clan-event-divisions/:id/parties',
  ),
  delete: jsonEndpoint('delete', '/clan-event-divisions/:id'),
  getAvailableParties: jsonEndpoint<PartySummary[]>('get', '/clan-events/:id/availability'),
  getAvailablePartiesForDivision: jsonEndpoint<PartySummary[], { query: { divisionId: string } }>(
    'get',
    '/clan-events/:id/availability',
  ),
  getParty: jsonEndpoint<DivisionPartySkillCounts>('get', '/clan-event-divisions/:id/party/:partyId'),
  updateParty: jsonEndpoint<unknown, { body: SkillCountsInput }>('put', '/clan-event-divisions/:id/party/:partyId'),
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
  getActivityReport: jsonEndpoint<ClanDropReport, { query: DropSplitQuery & { method: SplitMethod } }>(
    'get',
    '/clan-event-divisions/activity-report',
  ),
  getColumnSettings: jsonEndpoint<DropSplitColumnSettings>('get', '/clan-event-divisions/column-settings'),
  updateColumnSettings: jsonEndpoint<unknown, { body: DropSplitColumnSettings }>(
    'put',
    '/clan-event-divisions/column-settings',
  ),
}
