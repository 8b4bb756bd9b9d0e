import type { CharacterClass } from '@tarnwick/common'
import type {
  BoostCheckAnswer,
  BoostCheckAttribute,
  BoostCheckItem,
  BoostCheckOption,
  BoostCheckValue,
  UserBoostCheck,
  UserBoostCheckEntry,
} from '@/api/records/boostCheck'
import { pickLocalized } from '@/utils/text'
import { optionsFor } from '../applicability'

/**
 * Every switch, tick and number of the panel in one flat map. A missing key reads as false, or as 0. A choice of one is
 * a single value, the option's id or null, so that two people's choices never add up.
 */
export type AnswerValues = Record<string, boolean | number | null>

const DEFAULT_RANGE_MAX = 999

export const attributeKey = ({ id }: BoostCheckAttribute) => `attr_${id}`
export const optionKey = ({ id }: BoostCheckOption) => `opt_${id}`
export const isOn = (values: AnswerValues, key: string) => values[key] === true
export const isPicked = (values: AnswerValues, attribute: BoostCheckAttribute, { id }: BoostCheckOption) =>
  values[attributeKey(attribute)] === id
export const numberOf = (values: AnswerValues, option: BoostCheckOption) => Number(values[optionKey(option)] ?? 0)
export const rangeMaxOf = (option: BoostCheckOption) => option.max || DEFAULT_RANGE_MAX

/** The line under a title: what is said to this class, or else to everybody. */
export function hintOf(item: BoostCheckItem, characterClass: CharacterClass, language: string): string {
  return pickLocalized(item.info?.[characterClass] ?? item.caption, language)
}

const entriesOf = (check: UserBoostCheck) => check.sections.flatMap((section) => section.attributes)

function storedValues(
  { expected, current }: UserBoostCheckEntry,
  characterClass: CharacterClass,
): [string, AnswerValues[string]][] {
  const options = optionsFor(expected, characterClass)
  const value = current?.value
  if (expected.field === 'RANGE') {
    const entered = ({ id }: BoostCheckOption) => value?.rangeValue?.find(({ optionId }) => optionId === id)?.value
    return options.map((option) => [optionKey(option), entered(option) ?? 0])
  }
  if (!value) return []
  if (expected.field === 'BOOLEAN') return [[attributeKey(expected), value.booleanValue ?? false]]
  if (expected.field === 'ANY_FROM')
    return [[attributeKey(expected), options.find(({ id }) => id === value.id)?.id ?? null]]
  return options.map((option) => [optionKey(option), value.idsList?.includes(option.id) ?? false])
}

export function toValues(check: UserBoostCheck, characterClass: CharacterClass): AnswerValues {
  return Object.fromEntries(entriesOf(check).flatMap((entry) => storedValues(entry, characterClass)))
}

export function hasChanges(initial: AnswerValues, values: AnswerValues): boolean {
  return Object.entries(values).some(([key, value]) => initial[key] !== value)
}

/** Picks one of the alternatives; picking the chosen one again leaves none. */
export function pickOne(values: AnswerValues, attribute: BoostCheckAttribute, option: BoostCheckOption): AnswerValues {
  return { [attributeKey(attribute)]: isPicked(values, attribute, option) ? null : option.id }
}

function answerTo(
  attribute: BoostCheckAttribute,
  values: AnswerValues,
  characterClass: CharacterClass,
): BoostCheckValue {
  const options = optionsFor(attribute, characterClass)
  return {
    BOOLEAN: { booleanValue: isOn(values, attributeKey(attribute)) },
    ALL_FROM: { idsList: options.filter((option) => isOn(values, optionKey(option))).map(({ id }) => id) },
    ANY_FROM: { id: options.find((option) => isPicked(values, attribute, option))?.id ?? null },
    RANGE: { rangeValue: options.map((option) => ({ optionId: option.id, value: numberOf(values, option) })) },
  }[attribute.field]
}

/** The server takes the whole check at once, so attributes hidden from this class go too. */
export function toAnswers(
  check: UserBoostCheck,
  values: AnswerValues,
  characterClass: CharacterClass,
): BoostCheckAnswer[] {
  return entriesOf(check).map(({ expected }) => ({
    attributeId: expected.id,
    value: answerTo(expected, values, characterClass),
  }))
}
