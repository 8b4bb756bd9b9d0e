/*
 * Serves the icon catalogue: two reads that share one search, and create, edit and delete for
 * system admins. Writes reach the list through managedCatalogue, which checks the role and returns
 * the world's live array, so a change shows in the next read. Create and edit both take their
 * fields from readItem, which finishes its checks before anything in the catalogue changes.
 */
import { ErrorCode, isHttpUrl, ITEM_CATEGORY_NONE, ItemCategory, ItemGrade, ItemIconSource } from '@tarnwick/common'
import type { ItemIcon, ItemIconList, ItemIconPickerAnswer } from '@/api/records/itemIcon'
import { insert, removeWhere } from '../core/collections'
import { createRoutes, done, matchesSearch, paged, pathRecord, refuse, type Call } from '../core/http'
import { storeUpload } from '../core/uploads'
import { countByCategory, itemIconsOf } from './data'

export const itemIconRoutes = createRoutes()

/** The counts follow the search but not the chosen categories, so the other categories keep theirs. */
function searchCatalogue(c: Call) {
  const matching = itemIconsOf(c.var.world).filter(({ name, aliases }) => matchesSearch(c, name, ...aliases))
  // Without the parameter this is undefined, and the "?? true" below then lets each match through.
  const categories = c.req.query('category')?.split(',')
  // Items without a category are asked for by the ITEM_CATEGORY_NONE marker, since a query string
  // cannot carry null.
  const chosen = matching.filter(({ category }) => categories?.includes(category ?? ITEM_CATEGORY_NONE) ?? true)
  return { ...paged(c, chosen), categoryCounts: countByCategory(matching) }
}

itemIconRoutes.get('/item-icons/picker', (c) => c.json<ItemIconPickerAnswer>(searchCatalogue(c)))

function managedCatalogue(c: Call): ItemIcon[] {
  if (!c.var.user.isSystemAdmin) refuse(403, ErrorCode.FORBIDDEN)
  return itemIconsOf(c.var.world)
}

/**
 * The caller passes the item being edited so that it is left out of the name check and can lend
 * its old picture. Id and source are left out of the result, so an edit cannot change them.
 */
async function readItem(c: Call, edited?: ItemIcon): Promise<Omit<ItemIcon, 'id' | 'source'>> {
  const { name, aliases, iconKey, category, grade, iconUrl, icon } = await c.req.parseBody()
  // Names are compared without regard to case: "lance" clashes with "Lance", yet an item may be
  // saved under its own name.
  const isTaken = managedCatalogue(c).some(
    (item) => item !== edited && item.name.toLowerCase() === String(name).toLowerCase(),
  )
  if (isTaken) refuse(409, ErrorCode.ITEM_ICON_EXISTS)

  const link = typeof iconUrl === 'string' ? iconUrl : undefined
  if (link && !isHttpUrl(link)) refuse(400, ErrorCode.INVALID_IMAGE_LINK)
  // An uploaded file wins over a link, and a link over the picture the item already has. The
  // upload comes after the checks, so a refused name or link stores no file.
  const picture = icon instanceof File ? await storeUpload(c.var.world, icon) : (link ?? edited?.iconUrl)
  return {
    name: String(name),
    aliases: JSON.parse(String(aliases)),
    iconKey: String(iconKey),
    category: Object.values(ItemCategory).find((known) => known === category) ?? null,
    grade: Object.values(ItemGrade).find((known) => known === grade) ?? null,
    iconUrl: picture ?? refuse(400, ErrorCode.INVALID_IMAGE_LINK),
  }
}

itemIconRoutes.get('/item-icons', (c) => c.json<ItemIconList>(searchCatalogue(c)))

// The first argument is evaluated before the body is read, so the role is checked first.
itemIconRoutes.post('/item-icons', async (c) =>
  c.json(insert(managedCatalogue(c), { ...(await readItem(c)), source: ItemIconSource.ADMIN }), 201),
)

itemIconRoutes.put('/item-icons/:id', async (c) => {
  const item = pathRecord(c, managedCatalogue(c))
  // The assignment waits for readItem, so a refused edit leaves the item as it was.
  return c.json(Object.assign(item, await readItem(c, item)))
})

itemIconRoutes.delete('/item-icons/:id', (c) => {
  const catalogue = managedCatalogue(c)
  const item = pathRecord(c, catalogue)
  removeWhere(catalogue, (other) => other === item)
  return done(c)
})
