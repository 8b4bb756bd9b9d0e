import { jsonEndpoint } from './endpoint'

export const clanEventPeriodsApi = {
  getList: jsonEndpoint('get', '/clan-event-periods'),
  getOne: jsonEndpoint('get', '/clan-event-periods/:id'),
  create: jsonEndpoint('post', '/clan-event-periods'),
  update: jsonEndpoint('put', '/clan-event-periods/:id'),
  delete: jsonEndpoint('delete', '/clan-event-periods/:id'),
}
