import { bytesEndpoint, jsonEndpoint } from './endpoint'

export const recruitingApi = {
  getList: jsonEndpoint('get', '/recruiting'),
  getOne: jsonEndpoint('get', '/recruiting/:id'),
  create: jsonEndpoint('post', '/recruiting'),
  update: jsonEndpoint('put', '/recruiting/:id'),
  delete: jsonEndpoint('delete', '/recruiting/:id'),
  getStatusCounts: jsonEndpoint('get', '/recruiting/status-counts'),
  updateStatus: jsonEndpoint('put', '/recruiting/:id/status'),
  markViewed: jsonEndpoint('post', '/recruiting/:id/viewed'),
  getEvents: jsonEndpoint('get', '/recruiting/:id/events'),
  createEvent: jsonEndpoint('post', '/recruiting/:id/events'),
  getBotSettings: jsonEndpoint('get', '/recruiting/bot-settings'),
  getBotAvatar: bytesEndpoint('/recruiting/bot-settings/avatar'),
  updateBotSettings: jsonEndpoint('put', '/recruiting/bot-settings'),
}
