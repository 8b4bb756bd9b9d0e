import { jsonEndpoint } from './endpoint'

export const clanServicesApi = {
  list: jsonEndpoint('get', '/clan-services'),
  request: jsonEndpoint('post', '/clan-services/:feature/request'),
}
