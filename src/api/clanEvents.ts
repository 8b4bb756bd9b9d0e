import { jsonEndpoint, multipartEndpoint } from './endpoint'
import type { DataList, PagedList } from './paging'
import type { ClanEvent, ClanEventType } from './records/event'

export const clanEventsApi = {
  getList: jsonEndpoint<PagedList<ClanEvent>>('get', '/clan-events'),
  getNearest: jsonEndpoint('get', '/clan-events/nearest'),
  getOne: jsonEndpoint<ClanEvent>('get', '/clan-events/:id'),
  create: jsonEndpoint('post', '/clan-events'),
  update: jsonEndpoint('put', '/clan-events/:id'),
  delete: jsonEndpoint('delete', '/clan-events/:id'),
  extractMembers: multipartEndpoint('post', '/clan-events/:id/extract-members'),
  getAvailability: jsonEndpoint('get', '/clan-events/:id/availability'),
  extractActivity: multipartEndpoint('post', '/clan-events/:id/extract-activity'),
  getTypes: jsonEndpoint<DataList<ClanEventType>>('get', '/clan-events/types'),
  createType: jsonEndpoint('post', '/clan-events/types'),
  updateType: jsonEndpoint('put', '/clan-events/types/:id'),
  deleteType: jsonEndpoint('delete', '/clan-events/types/:id'),
}
