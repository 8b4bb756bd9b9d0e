/*
 * Turns the catalogue's category groups into what the filter needs: a flat list of categories, a
 * parser for the address and a label for each chip.
 */
import { ITEM_CATEGORY_GROUPS, ITEM_CATEGORY_NONE, type ItemCategory } from '@tarnwick/common'
import type { TFunction } from 'i18next'

export type CategoryFilterValue = ItemCategory | typeof ITEM_CATEGORY_NONE

export const ITEM_CATEGORIES = ITEM_CATEGORY_GROUPS.flatMap(({ categories }) => categories)

const CATEGORY_FILTER_VALUES: readonly CategoryFilterValue[] = [...ITEM_CATEGORIES, ITEM_CATEGORY_NONE]

/** The known values of the address's `category`, each once and in the catalogue's order. */
export function parseCategoryParam(param: string | null): CategoryFilterValue[] {
  const parts = param?.split(',') ?? []
  // Filtering the known values, not the parts, means that the same selection written in another
  // order gives the same list and so the same query key.
  return CATEGORY_FILTER_VALUES.filter((value) => parts.includes(value))
}

export function categoryChipLabel(value: CategoryFilterValue, t: TFunction): string {
  const home = ITEM_CATEGORY_GROUPS.find(({ categories }) => categories.some((category) => category === value))
  if (!home || value === ITEM_CATEGORY_NONE) return t('admin.item_icons.no_category')
  const group = t(`admin.item_icons.groups.${home.group}`)
  // A group with one category is labelled by the group name alone; otherwise both names are
  // joined, group first.
  return home.categories.length === 1 ? group : `${group} · ${t(`admin.item_icons.categories.${value}`)}`
}
