import { jsonEndpoint, multipartEndpoint } from './endpoint'
import type { ItemIconPickerAnswer } from './records/itemIcon'

export const itemIconsApi = {
  list: jsonEndpoint('get', '/item-icons'),
  create: multipartEndpoint('post', '/item-icons'),
  update: multipartEndpoint('put', '/item-icons/:id'),
  delete: jsonEndpoint('delete', '/item-icons/:id'),
  picker: jsonEndpoint<ItemIconPickerAnswer, { query: { search?: string; category?: string; limit: string } }>(
    'get',
    '/item-icons/picker',
  ),
}
