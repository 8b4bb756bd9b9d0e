/*
 * Calls for managing item icons and for picking one. Creating and updating go as multipart, so the
 * input's fields can travel with a picture; the picker's query must state its `limit`, as text.
 */
import { jsonEndpoint, multipartEndpoint } from './endpoint'
import type { PageQuery } from './paging'
import type { ItemIconInput, ItemIconList, ItemIconPickerAnswer } from './records/itemIcon'

export const itemIconsApi = {
  list: jsonEndpoint<ItemIconList, { query: PageQuery & { search?: string; category?: string } }>('get', '/item-icons'),
  create: multipartEndpoint<unknown, { body: ItemIconInput }>('post', '/item-icons'),
  update: multipartEndpoint<unknown, { body: ItemIconInput }>('put', '/item-icons/:id'),
  delete: jsonEndpoint('delete', '/item-icons/:id'),
  picker: jsonEndpoint<ItemIconPickerAnswer, { query: { search?: string; category?: string; limit: string } }>(
    'get',
    '/item-icons/picker',
  ),
}
