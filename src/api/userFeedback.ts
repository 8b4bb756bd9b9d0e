import { jsonEndpoint, multipartEndpoint } from './endpoint'

export const userFeedbackApi = {
  mine: jsonEndpoint('get', '/user-feedback/mine'),
  create: jsonEndpoint('post', '/user-feedback'),
  list: jsonEndpoint('get', '/user-feedback'),
  get: jsonEndpoint('get', '/user-feedback/:id'),
  update: jsonEndpoint('put', '/user-feedback/:id'),
  uploadAttachment: multipartEndpoint('post', '/user-feedback/attachments'),
}
