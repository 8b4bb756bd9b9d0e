import type { ItemCategory, ItemGrade, ItemIconSource } from '@tarnwick/common'
import type { DataList, PagedList } from '../paging'

export interface ItemIcon {
  id: number
  name: string
  /** Other names and spellings, which the search covers too. */
  aliases: string[]
  iconKey: string
  category: ItemCategory | null
  grade: ItemGrade | null
  iconUrl: string
  source: ItemIconSource
}

export interface ItemIconCategoryCount {
  category: ItemCategory | null
  count: number
  /** The picture of one item of the category. */
  iconUrl: string | null
}

export interface ItemIconPickerAnswer extends DataList<ItemIcon> {
  categoryCounts: ItemIconCategoryCount[]
}

export interface ItemIconList extends PagedList<ItemIcon> {
  categoryCounts: ItemIconCategoryCount[]
}

/** The text parts of a save. An empty category or grade clears it. */
export interface ItemIconInput {
  name: string
  aliases: string[]
  iconKey: string
  category: ItemCategory | ''
  grade: ItemGrade | ''
  iconUrl?: string
}
