/*
 * Declares the calls for splitting drops within a party: periods, events and their types,
 * attendance, the config and the report. Most writes leave their answer `unknown`, so a page has
 * to read again to show the result; creating an event type is the exception and returns the new
 * record.
 */
import { jsonEndpoint } from './endpoint'
import type { PagedList, PageQuery } from './paging'
import type { DropSplitQuery } from './records/dropSplit'
import type {
  InPartyAttendanceUpdate,
  InPartyDropReport,
  InPartyDropSplitConfig,
  PartyEventInput,
  PartyEventType,
  PartyEventTypeInput,
  PartyPeriod,
  PartyPeriodInput,
} from './records/partySplit'

/** Without a `partyId` the server answers for the signed-in user's party. */
type PartyPeriodFilter = PageQuery & { partyId?: string; isPublished?: string }

/**
 * An update of a period may carry some of its fields, but an update of an event takes the whole
 * `PartyEventInput`. The config is read with the party in the path and saved to a path without
 * one, so there the body is all that the call declares. Periods come in pages, event types as a
 * bare array.
 */
export const inPartyDropSplittingApi = {
  getPeriods: jsonEndpoint<PagedList<PartyPeriod>, { query: PartyPeriodFilter }>(
    'get',
    '/in-party-drop-splitting/party-periods',
  ),
  createPeriod: jsonEndpoint<unknown, { body: PartyPeriodInput }>('post', '/in-party-drop-splitting/party-periods'),
  updatePeriod: jsonEndpoint<unknown, { body: Partial<PartyPeriodInput> }>(
    'put',
    '/in-party-drop-splitting/party-periods/:id',
  ),
  deletePeriod: jsonEndpoint('delete', '/in-party-drop-splitting/party-periods/:id'),
  createEvent: jsonEndpoint<unknown, { body: PartyEventInput }>('post', '/in-party-drop-splitting/party-events'),
  updateEvent: jsonEndpoint<unknown, { body: PartyEventInput }>('put', '/in-party-drop-splitting/party-events/:id'),
  deleteEvent: jsonEndpoint('delete', '/in-party-drop-splitting/party-events/:id'),
  getConfig: jsonEndpoint<InPartyDropSplitConfig>('get', '/in-party-drop-splitting/config/:partyId'),
  updateConfig: jsonEndpoint<unknown, { body: InPartyDropSplitConfig }>('put', '/in-party-drop-splitting/config'),
  getReport: jsonEndpoint<InPartyDropReport, { query: DropSplitQuery }>('get', '/in-party-drop-splitting/report'),
  updateAttendance: jsonEndpoint<unknown, { body: InPartyAttendanceUpdate }>(
    'post',
    '/in-party-drop-splitting/attendance',
  ),
  getEventTypes: jsonEndpoint<PartyEventType[]>('get', '/in-party-drop-splitting/party-event-types'),
  createEventType: jsonEndpoint<PartyEventType, { body: PartyEventTypeInput }>(
    'post',
    '/in-party-drop-splitting/party-event-types',
  ),
  deleteEventType: jsonEndpoint('delete', '/in-party-drop-splitting/party-event-types/:id'),
}
