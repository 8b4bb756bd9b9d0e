import { jsonEndpoint, multipartEndpoint } from './endpoint'

export const itemIconsApi = {
  list: jsonEndpoint('get', '/item-icons'),
  create: multipartEndpoint('post', '/item-icons'),
  update: multipartEndpoint('put', '/item-icons/:id'),
  delete: jsonEndpoint('delete', '/item-icons/:id'),
  picker: jsonEndpoint('get', '/item-icons/picker'),
}
