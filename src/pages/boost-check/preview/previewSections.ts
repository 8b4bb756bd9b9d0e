/*
 * Turns a schema's sections into what the preview displays for one class, copying attributes and
 * not changing them, since the input may be shared.
 */
import type { CharacterClass } from '@tarnwick/common'
import type { BoostCheckAttribute, BoostCheckSection } from '@/api/records/boostCheck'
import { appliesTo, optionsFor } from '../applicability'

function previewAttribute(attribute: BoostCheckAttribute, characterClass: CharacterClass) {
  const options = optionsFor(attribute, characterClass)
  const isApplicable = appliesTo(attribute, characterClass)
  // A BOOLEAN attribute needs no options, so an empty list says nothing about it. For other
  // fields, no options left for this class means auto-checked.
  const hasNothingToChoose = attribute.field !== 'BOOLEAN' && options.length === 0
  return { ...attribute, options, isAutoChecked: !isApplicable || hasNothingToChoose }
}

/** The schema as one class meets it. What doesn't concern the class stays, marked as auto-checked. */
export function previewSections(sections: readonly BoostCheckSection[], characterClass: CharacterClass) {
  // Inactive attributes go first, so a section holding nothing else is dropped too.
  return sections
    .map(({ id, title, attributes }) => ({
      id,
      title,
      attributes: (attributes ?? [])
        .filter(({ isActive }) => isActive)
        .map((attribute) => previewAttribute(attribute, characterClass)),
    }))
    .filter(({ attributes }) => attributes.length > 0)
}
