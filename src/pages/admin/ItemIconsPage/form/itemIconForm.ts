/*
 * Defines the item form's values, their validation and the conversion in both directions between a
 * stored item and the form. `toFormValues` fills the form, `itemIconSchema` checks it, and
 * `toItemInput` builds the request body.
 */
import { isGradedCategory, ITEM_NAME_PATTERN, type ItemCategory, type ItemGrade } from '@tarnwick/common'
import type { ItemIcon, ItemIconInput } from '@/api/records/itemIcon'
import { check, matches, maxLength, required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'

export const NAME_MAX_LENGTH = 200
export const ICON_KEY_MAX_LENGTH = 120

export interface ItemIconValues {
  name: string
  /** Separated by commas. */
  aliases: string
  iconKey: string
  category: ItemCategory | undefined
  grade: ItemGrade | undefined
  /** At most one file. */
  icon: File[]
  iconLink: string
}

/**
 * A missing item gives an empty form. The picture fields start empty for an existing item too, so
 * they hold only a replacement.
 */
export const toFormValues = (item: ItemIcon | undefined): ItemIconValues => ({
  name: item?.name ?? '',
  aliases: item?.aliases.join(', ') ?? '',
  iconKey: item?.iconKey ?? '',
  category: item?.category ?? undefined,
  grade: item?.grade ?? undefined,
  icon: [],
  iconLink: '',
})

/**
 * The picture check reads `iconLink` as well as the files, so either one satisfies it; with
 * `needsIcon` false it always passes.
 */
export const itemIconSchema = (needsIcon: boolean): FormSchema<ItemIconValues> => ({
  name: [
    trimmed(
      required(),
      maxLength(NAME_MAX_LENGTH),
      matches(new RegExp(ITEM_NAME_PATTERN), 'admin.item_icons.form.name_english'),
    ),
  ],
  iconKey: [maxLength(ICON_KEY_MAX_LENGTH)],
  // Any scheme passes here: the server says which it takes, in a message of its own.
  iconLink: [check((link) => link.trim() === '' || URL.canParse(link), 'common.validation.invalid_url')],
  icon: [
    check(
      (files, { iconLink }) => !needsIcon || files.length > 0 || iconLink.trim() !== '',
      'admin.item_icons.form.icon_required',
    ),
  ],
})

export function toItemInput({
  name,
  aliases,
  iconKey,
  category,
  grade,
  icon,
  iconLink,
}: ItemIconValues): ItemIconInput {
  // Aliases are split, trimmed and stripped of blanks: "Ore, , Mithril ," becomes "Ore" and
  // "Mithril". An unset category or grade is sent as an empty string, while `iconUrl` is left
  // undefined when there is a file or no link.
  return {
    name: name.trim(),
    aliases: aliases
      .split(',')
      .map((alias) => alias.trim())
      .filter(Boolean),
    iconKey: iconKey.trim(),
    category: category ?? '',
    grade: (isGradedCategory(category) && grade) || '',
    iconUrl: (icon.length === 0 && iconLink.trim()) || undefined,
  }
}
