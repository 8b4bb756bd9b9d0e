/*
 * Types the requests for event periods. Creating one answers with a ClanEventPeriod, just as
 * getOne does, while an update may send a part of the fields and has no typed answer.
 */
import { jsonEndpoint } from './endpoint'
import type { DataList } from './paging'
import type { ClanEventPeriod, ClanEventPeriodInput } from './records/dropSplit'

export const clanEventPeriodsApi = {
  /** The latest period comes first. */
  getList: jsonEndpoint<DataList<ClanEventPeriod>>('get', '/clan-event-periods'),
  getOne: jsonEndpoint<ClanEventPeriod>('get', '/clan-event-periods/:id'),
  create: jsonEndpoint<ClanEventPeriod, { body: ClanEventPeriodInput }>('post', '/clan-event-periods'),
  update: jsonEndpoint<unknown, { body: Partial<ClanEventPeriodInput> }>('put', '/clan-event-periods/:id'),
  delete: jsonEndpoint('delete', '/clan-event-periods/:id'),
}
