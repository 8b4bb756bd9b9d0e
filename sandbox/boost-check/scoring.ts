/*
 * Turns answers into points, totals and readable changes without storing anything. pointsOf rates
 * one attribute for a class, and totalsOf adds such points up and sets them against the weights.
 * For the log, changesBetween puts an attribute's answers before and after into words through
 * describe and reports those that read differently.
 */
import type { CharacterClass } from '@tarnwick/common'
import type { BoostCheckChange, BoostCheckValue } from '@/api/records/boostCheck'
import { sumBy } from '../core/collections'
import { appliesTo, type Answers, type StoredAttribute } from './model'

/** A share of the attribute's weight, or null while unanswered. What doesn't concern the class counts in full. */
export function pointsOf(
  attribute: StoredAttribute,
  value: BoostCheckValue | undefined,
  characterClass: CharacterClass | undefined,
): number | null {
  const { field, weight } = attribute
  const options = attribute.options.filter((option) => appliesTo(option, characterClass))
  // This comes before the test for an answer, so what doesn't concern the class earns its weight
  // even when unanswered. BOOLEAN is exempt from the options test because it is answered without
  // any.
  if (!appliesTo(attribute, characterClass) || (field !== 'BOOLEAN' && options.length === 0)) return weight
  if (!value) return null
  if (field === 'BOOLEAN') return value.booleanValue ? weight : 0

  // A missing or zero weight counts as 1, both here and in what the option earns.
  const weights = options.map((option) => option.weight || 1)
  const earned = sumBy(options, ({ id, max, weight: worth }) => {
    const entered = value.rangeValue?.find(({ optionId }) => optionId === id)?.value ?? 0
    // A picked option counts in full, an entered number as its share of max. The cap keeps 40 of
    // 30 from earning more than 30 would.
    const reached = value.id === id || value.idsList?.includes(id) ? 1 : Math.min(entered / (max || 999), 1)
    return reached * (worth || 1)
  })
  // With a weight of 2 and options weighing 2 and 1, reaching just the first gives 2 * 2 / 2 = 2
  // points for ANY_FROM, but 2 * 2 / 3, about 1.33, for the other kinds.
  return (weight * earned) / (field === 'ANY_FROM' ? Math.max(...weights) : sumBy(weights, Number))
}

export function totalsOf(attributes: StoredAttribute[], answers: Answers, characterClass: CharacterClass | undefined) {
  // Attributes that don't concern the class would give points to somebody who has answered
  // nothing. They count from the first answer on.
  if (!attributes.some(({ id }) => id in answers)) return { points: 0, score: 0 }
  const points = sumBy(attributes, (attribute) => pointsOf(attribute, answers[attribute.id], characterClass))
  return { points, score: Math.round((100 * points) / (sumBy(attributes, ({ weight }) => weight) || 1)) }
}

function describe({ field, options }: StoredAttribute, value: BoostCheckValue | undefined, language: 'en' | 'uk') {
  if (field === 'BOOLEAN') return value?.booleanValue ? { en: 'Yes', uk: 'Так' }[language] : ''
  return options
    .flatMap(({ id, title }) => {
      const name = title[language] ?? title.en
      const entered = value?.rangeValue?.find(({ optionId }) => optionId === id)?.value
      // An entered 0 falls through and is left out, so going from no entry to 0 doesn't show as a
      // change.
      if (entered) return `${name}: ${entered}`
      return value?.id === id || value?.idsList?.includes(id) ? name : []
    })
    .join(', ')
}

export function changesBetween(attributes: StoredAttribute[], before: Answers, after: Answers): BoostCheckChange[] {
  return attributes.flatMap((attribute) => {
    const texts = ({ [attribute.id]: value }: Answers) => ({
      en: describe(attribute, value, 'en'),
      uk: describe(attribute, value, 'uk'),
    })
    const [prevFormatted, newFormatted] = [texts(before), texts(after)]
    // Comparing texts instead of values makes a false and a missing answer equal, as both read as
    // an empty string.
    if (prevFormatted.en === newFormatted.en) return []
    return {
      field: `attribute_${attribute.id}`,
      fieldName: attribute.title,
      fieldIcon: attribute.url,
      prevFormatted,
      newFormatted,
    }
  })
}
