/*
 * Types the requests for clan events and, under /clan-events/types, for the event types. Reading
 * members or activity out of uploaded files goes through multipart endpoints, the rest through
 * JSON.
 */
import { jsonEndpoint, multipartEndpoint } from './endpoint'
import type { DataList, PagedList } from './paging'
import type { ClanEvent, ClanEventInput, ClanEventType, ClanEventTypeInput } from './records/event'
import type { ExtractAnswer } from './records/extraction'
import type { PartySummary } from './records/party'

/**
 * getNearest can answer with an empty string or null instead of an event, so test for a truthy
 * value: a check against null alone lets '' through. Updating an event takes the full input,
 * updating a type any part of it.
 */
export const clanEventsApi = {
  getList: jsonEndpoint<PagedList<ClanEvent>>('get', '/clan-events'),
  getNearest: jsonEndpoint<ClanEvent | '' | null>('get', '/clan-events/nearest'),
  getOne: jsonEndpoint<ClanEvent>('get', '/clan-events/:id'),
  create: jsonEndpoint<unknown, { body: ClanEventInput }>('post', '/clan-events'),
  update: jsonEndpoint<unknown, { body: ClanEventInput }>('put', '/clan-events/:id'),
  delete: jsonEndpoint('delete', '/clan-events/:id'),
  extractMembers: multipartEndpoint<ExtractAnswer>('post', '/clan-events/:id/extract-members'),
  getAvailability: jsonEndpoint<PartySummary[]>('get', '/clan-events/:id/availability'),
  extractActivity: multipartEndpoint('post', '/clan-events/:id/extract-activity'),
  getTypes: jsonEndpoint<DataList<ClanEventType>>('get', '/clan-events/types'),
  createType: jsonEndpoint<unknown, { body: ClanEventTypeInput }>('post', '/clan-events/types'),
  updateType: jsonEndpoint<unknown, { body: Partial<ClanEventTypeInput> }>('put', '/clan-events/types/:id'),
  deleteType: jsonEndpoint('delete', '/clan-events/types/:id'),
}
