import { jsonEndpoint } from './endpoint'

export const overlayLinkApi = {
  createCode: jsonEndpoint('post', '/overlay-link/code'),
  getDevices: jsonEndpoint('get', '/overlay-link/devices'),
  deleteDevice: jsonEndpoint('delete', '/overlay-link/devices/:id'),
}
