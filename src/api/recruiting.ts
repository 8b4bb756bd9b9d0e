/*
 * Requests for the recruiting pages: the entries, the history of events on each, and the settings
 * of the bot. An entry's content, status and viewed mark are written through separate requests.
 */
import type { RecruitingStatus } from '@tarnwick/common'
import { bytesEndpoint, jsonEndpoint } from './endpoint'
import type { PagedList } from './paging'
import type {
  RecruitingBotSettings,
  RecruitingEntry,
  RecruitingEvent,
  RecruitingEventInput,
  RecruitingFilter,
  RecruitingPostInput,
  RecruitingStatusCounts,
} from './records/recruiting'

/**
 * `update` takes the same full input as `create`, with no status in it; that goes through
 * `updateStatus`. The paths `status-counts` and `bot-settings` have the shape of
 * `/recruiting/:id`, and numeric ids keep them apart. Any field of `getBotSettings` may be
 * missing.
 */
export const recruitingApi = {
  getList: jsonEndpoint<PagedList<RecruitingEntry>, { query: RecruitingFilter }>('get', '/recruiting'),
  getOne: jsonEndpoint<RecruitingEntry>('get', '/recruiting/:id'),
  create: jsonEndpoint<RecruitingEntry, { body: RecruitingPostInput }>('post', '/recruiting'),
  update: jsonEndpoint<RecruitingEntry, { body: RecruitingPostInput }>('put', '/recruiting/:id'),
  delete: jsonEndpoint('delete', '/recruiting/:id'),
  getStatusCounts: jsonEndpoint<RecruitingStatusCounts>('get', '/recruiting/status-counts'),
  updateStatus: jsonEndpoint<unknown, { body: { status: RecruitingStatus } }>('put', '/recruiting/:id/status'),
  markViewed: jsonEndpoint('post', '/recruiting/:id/viewed'),
  getEvents: jsonEndpoint<RecruitingEvent[]>('get', '/recruiting/:id/events'),
  createEvent: jsonEndpoint<RecruitingEvent, { body: RecruitingEventInput }>('post', '/recruiting/:id/events'),
  getBotSettings: jsonEndpoint<Partial<RecruitingBotSettings>>('get', '/recruiting/bot-settings'),
  getBotAvatar: bytesEndpoint('/recruiting/bot-settings/avatar'),
  updateBotSettings: jsonEndpoint<unknown, { body: Partial<Pick<RecruitingBotSettings, 'language' | 'isOpen'>> }>(
    'put',
    '/recruiting/bot-settings',
  ),
}
