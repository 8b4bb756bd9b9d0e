import { CharacterClass } from '@tarnwick/common'
import { assetUrls } from './assets'
import { formatEnumLabel } from './text'

/** Labelled in English whatever the interface's language. */
export const CLASS_OPTIONS = Object.values(CharacterClass).map((value) => ({
  value,
  label: formatEnumLabel(value),
  avatar: { src: assetUrls.characterClass[value], text: value },
}))
