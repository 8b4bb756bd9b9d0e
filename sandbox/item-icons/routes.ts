import { ITEM_CATEGORY_NONE } from '@tarnwick/common'
import type { ItemIconPickerAnswer } from '@/api/records/itemIcon'
import { createRoutes, matchesSearch, paged, type Call } from '../core/http'
import { countByCategory, itemIconsOf } from './data'

export const itemIconRoutes = createRoutes()

/** The counts follow the search but not the chosen categories, so the other categories keep theirs. */
function searchCatalogue(c: Call) {
  const matching = itemIconsOf(c.var.world).filter(({ name, aliases }) => matchesSearch(c, name, ...aliases))
  const categories = c.req.query('category')?.split(',')
  const chosen = matching.filter(({ category }) => categories?.includes(category ?? ITEM_CATEGORY_NONE) ?? true)
  return { ...paged(c, chosen), categoryCounts: countByCategory(matching) }
}

itemIconRoutes.get('/item-icons/picker', (c) => c.json<ItemIconPickerAnswer>(searchCatalogue(c)))
