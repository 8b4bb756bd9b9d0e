/*
 * Joins the entries of every category into one list and derives the page's groups, titles, anchors
 * and search from it.
 */
import { APP_ENTRIES } from './entries/app/entries'
import { COMMON_ENTRIES } from './entries/common/entries'
import { FORM_ENTRIES } from './entries/forms/entries'
import { ICON_ENTRIES } from './entries/icons/entries'
import { LAYOUT_ENTRIES } from './entries/layout/entries'
import { MODAL_ENTRIES } from './entries/modals/entries'
import type { ShowcaseCategory } from './types'

export const SHOWCASE_ENTRIES = [
  ...COMMON_ENTRIES,
  ...FORM_ENTRIES,
  ...ICON_ENTRIES,
  ...APP_ENTRIES,
  ...LAYOUT_ENTRIES,
  ...MODAL_ENTRIES,
]

export const entriesOfCategory = (category: ShowcaseCategory) =>
  SHOWCASE_ENTRIES.filter((entry) => entry.category === category)

export const categoryTitle = (category: ShowcaseCategory) => category.charAt(0).toUpperCase() + category.slice(1)

export const sectionId = (entryName: string) => `section-${entryName}`

/**
 * Sets the order of the groups; a category left out here gets no group, even if it has entries.
 */
const PAGE_ORDER: ShowcaseCategory[] = ['common', 'forms', 'layout', 'modals', 'icons', 'app']

export const SHOWCASE_GROUPS = PAGE_ORDER.map((category) => ({
  title: categoryTitle(category),
  category,
  items: entriesOfCategory(category).map((entry) => entry.name),
}))

/**
 * Matches any part of a name, ignoring case: "SIDE" finds Sidebar and SideModal. An empty search
 * keeps every name, and groups left without names are dropped.
 */
export function groupsMatching(search: string) {
  const wanted = search.toLowerCase()
  return SHOWCASE_GROUPS.map((group) => ({
    ...group,
    items: group.items.filter((name) => name.toLowerCase().includes(wanted)),
  })).filter((group) => group.items.length > 0)
}
