/*
 * Sorts recruiting statuses, notification types and item categories into the groups that other
 * code asks about. Apart from `isGradedCategory` it is constant data. That function joins two of
 * the tables: it picks the graded groups, then looks for the category in them, so moving a
 * category to another group can change whether it is graded.
 */
import { ItemCategory } from './enums/media'
import { NotificationCategory, type NotificationType } from './enums/messaging'
import { RecruitingStatus } from './enums/recruiting'

/** The statuses that close a recruiting entry. */
export const FINAL_RECRUITING_STATUSES: readonly RecruitingStatus[] = [
  RecruitingStatus.ACCEPTED,
  RecruitingStatus.REJECTED,
  RecruitingStatus.WITHDRAWN,
]

/**
 * The `Record` type makes the compiler demand an entry for each `NotificationType`, so a new type
 * cannot be added without choosing its category here.
 */
export const NOTIFICATION_CATEGORY_BY_TYPE: Record<NotificationType, NotificationCategory> = {
  CANDIDATE_WAITING: NotificationCategory.RECRUITING,
  RECRUITING_APPLICATION: NotificationCategory.RECRUITING,
  MEMBER_ADDED: NotificationCategory.ACTIVITY,
  PARTY_CREATED: NotificationCategory.ACTIVITY,
  ACTIVITY_SUBMITTED: NotificationCategory.ACTIVITY,
  ACTIVITY_APPROVED: NotificationCategory.ACTIVITY,
  ACTIVITY_REJECTED: NotificationCategory.ACTIVITY,
  DROP_SHARED: NotificationCategory.ACTIVITY,
  ROLE_CHANGED: NotificationCategory.ACTIVITY,
}

/**
 * The compiler does not notice when a name from this union has no entry in the list below, so a
 * new group must be added in both places.
 */
export type ItemCategoryGroup = 'weapon' | 'armor' | 'jewelry' | 'resource' | 'shot' | 'consumable' | 'other'

/** In the order the catalogue shows them. */
export const ITEM_CATEGORY_GROUPS: readonly { group: ItemCategoryGroup; categories: readonly ItemCategory[] }[] = [
  {
    group: 'weapon',
    categories: [
      ItemCategory.SWORD,
      ItemCategory.TWO_HAND_SWORD,
      ItemCategory.BLUNT,
      ItemCategory.TWO_HAND_BLUNT,
      ItemCategory.DAGGER,
      ItemCategory.DUAL_SWORDS,
      ItemCategory.BOW,
      ItemCategory.SPEAR,
      ItemCategory.FIST,
      ItemCategory.ONE_HAND_MAGIC,
      ItemCategory.TWO_HAND_MAGIC,
    ],
  },
  {
    group: 'armor',
    categories: [
      ItemCategory.HEAVY_ARMOR,
      ItemCategory.LIGHT_ARMOR,
      ItemCategory.MAGIC_ARMOR,
      ItemCategory.HELMET,
      ItemCategory.GLOVES,
      ItemCategory.BOOTS,
      ItemCategory.SHIELD,
      ItemCategory.SIGIL,
    ],
  },
  { group: 'jewelry', categories: [ItemCategory.NECKLACE, ItemCategory.EARRING, ItemCategory.RING] },
  { group: 'resource', categories: [ItemCategory.RESOURCE, ItemCategory.MATERIAL] },
  { group: 'shot', categories: [ItemCategory.SOULSHOT] },
  { group: 'consumable', categories: [ItemCategory.CONSUMABLE] },
  { group: 'other', categories: [ItemCategory.OTHER] },
]

/** The groups whose items carry an `ItemGrade`. */
export const GRADED_CATEGORY_GROUPS: readonly ItemCategoryGroup[] = ['weapon', 'armor', 'jewelry']

/** The filter value that stands for items without a category. */
export const ITEM_CATEGORY_NONE = 'none'

/**
 * Takes a plain string, so a raw value needs no cast; null, undefined and unknown names match no
 * member and give false. For example, 'bow' is found in the graded group 'weapon', while
 * 'soulshot' is only in 'shot', which is not graded.
 */
export function isGradedCategory(category: string | null | undefined): boolean {
  return ITEM_CATEGORY_GROUPS.some(
    ({ group, categories }) =>
      GRADED_CATEGORY_GROUPS.includes(group) && categories.some((member) => member === category),
  )
}
