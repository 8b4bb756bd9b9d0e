/*
 * Turns parties, members and character classes into options of one shape for a select. The three
 * converters differ only in which fields they read, and one helper builds the result. Numeric ids
 * become strings there, so a chosen value has to be converted back before it is compared with a
 * record's id.
 */
import type { CharacterClass } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import { getAssetUrl } from './assets'
import { lowerCase } from './text'

/** A select option with a class portrait, or the label's initials where there is none. */
export interface PortraitOption {
  value: string
  label: string
  avatar: { src?: string; text: string }
}

function portraitOption(value: string | number, label: string, characterClass?: string | null): PortraitOption {
  // Null, undefined and an empty class all skip the lookup and leave `src` undefined, so only the
  // text remains to draw.
  const src = characterClass ? getAssetUrl('characterClass', characterClass) : undefined
  return { value: String(value), label, avatar: { src, text: label } }
}

/** `icon` is the party type's icon. */
export function partyToOption(party: { id: number; title: string; icon?: string | null }): PortraitOption {
  return portraitOption(party.id, party.title, party.icon)
}

export function memberToOption(member: { id: number; nickname: string; class?: string | null }): PortraitOption {
  return portraitOption(member.id, member.nickname, member.class)
}

export const classLabel = (characterClass: CharacterClass, t: TFunction) =>
  t(`common.character_class.${lowerCase(characterClass)}`)

export function enumToOption(characterClass: CharacterClass, t: TFunction): PortraitOption {
  return portraitOption(characterClass, classLabel(characterClass, t), characterClass)
}
