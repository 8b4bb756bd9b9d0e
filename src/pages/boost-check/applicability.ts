import type { CharacterClass } from '@tarnwick/common'
import type { BoostCheckAttribute, BoostCheckItem, BoostCheckOption } from '@/api/records/boostCheck'

export function appliesTo({ classes }: BoostCheckItem, characterClass: CharacterClass | null | undefined): boolean {
  return !classes?.length || classes.some((listed) => listed === characterClass)
}

/** An option's classes are its own: it is listed even where its attribute does not apply. */
export function optionsFor(attribute: BoostCheckAttribute, characterClass: CharacterClass): BoostCheckOption[] {
  return (attribute.options ?? []).filter((option) => appliesTo(option, characterClass))
}
