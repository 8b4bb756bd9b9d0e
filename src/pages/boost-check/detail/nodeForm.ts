/*
 * Converts schema nodes between their stored records and the flat values of the edit form, and
 * validates those values. A record is loaded into form values, checked by the rules for its type,
 * then turned into the input for its kind of node. The input builders also take the stored record,
 * which lets texts that were not edited keep their translations.
 */
import { BoostCheckFieldType, type CharacterClass } from '@tarnwick/common'
import type { BoostCheckAttributeInput, BoostCheckOptionInput, BoostCheckSectionInput } from '@/api/records/boostCheck'
import { min, required, trimmed, url } from '@/components/form/rules'
import { validateValues, type FieldRules } from '@/components/form/schema'
import type { LocalizedText } from '@/utils/text'
import type { SchemaNodeRecord, SchemaNodeType } from '../tree/nodes'

/** One form for all three kinds of node; each uses its share of the fields. An empty number is `undefined`. */
export interface SchemaNodeFormData {
  titleEn: string
  captionEn: string
  field: BoostCheckFieldType
  weight: number | undefined
  url: string
  min: number | undefined
  max: number | undefined
  classes: CharacterClass[]
}

/**
 * An option starts with weight 0, the other types with 1; with no type the result is the same as
 * for a section.
 */
export function newNodeForm(type: SchemaNodeType | undefined): SchemaNodeFormData {
  const weight = type === 'option' ? 0 : 1
  return {
    titleEn: '',
    captionEn: '',
    field: BoostCheckFieldType.BOOLEAN,
    weight,
    url: '',
    min: undefined,
    max: undefined,
    classes: [],
  }
}

/**
 * The kind is told by the keys present, not by a type tag: no weight means a section, a field
 * means an attribute, and anything else is an option. Null bounds become undefined, the form's
 * sign for an empty number.
 */
export function toSchemaNodeForm(record: SchemaNodeRecord): SchemaNodeFormData {
  const form = { ...newNodeForm('section'), titleEn: record.title?.en ?? '', captionEn: record.caption?.en ?? '' }
  if (!('weight' in record)) return form
  const item = { ...form, weight: record.weight, url: record.url ?? '', classes: record.classes ?? [] }
  if ('field' in record) return { ...item, field: record.field }
  return { ...item, min: record.min ?? undefined, max: record.max ?? undefined }
}

const notNegative = min(0, 'common.validation.min_zero')
const SECTION_RULES: FieldRules<SchemaNodeFormData> = { titleEn: [trimmed(required())] }
/**
 * Builds on the section rules, so attributes and options need a title too. A weight of 0 is
 * allowed, an empty one is not.
 */
const ITEM_RULES: FieldRules<SchemaNodeFormData> = { ...SECTION_RULES, url: [url()], weight: [required(), notNegative] }

const RULES: Record<SchemaNodeType, FieldRules<SchemaNodeFormData>> = {
  section: SECTION_RULES,
  attribute: { ...ITEM_RULES, field: [required()] },
  option: { ...ITEM_RULES, min: [notNegative], max: [notNegative] },
}

/**
 * The form saves only when the result has no keys.
 */
export const validateSchemaNode = (values: SchemaNodeFormData, type: SchemaNodeType) =>
  validateValues(RULES[type], values)

/**
 * A typed text serves every language: Russian readers get it through the English fallback. One that was left alone keeps
 * its translations.
 */
const localized = (text: string, stored: LocalizedText | null | undefined) =>
  stored && text === (stored.en ?? '') ? stored : { en: text, uk: text }

/**
 * With a stored title { en: 'A', uk: 'B' }, the text 'A' returns that object untouched, while 'C'
 * gives 'C' in both languages. A new node has nothing stored, so its text fills both.
 */
export function toSectionInput(
  { titleEn, captionEn }: SchemaNodeFormData,
  stored?: SchemaNodeRecord,
): BoostCheckSectionInput {
  return { title: localized(titleEn, stored?.title), caption: localized(captionEn, stored?.caption) }
}

/**
 * The shared part of attributes and options. An empty url is sent as undefined, not as an empty
 * string.
 */
function toItemInput(values: SchemaNodeFormData, stored?: SchemaNodeRecord) {
  return {
    ...toSectionInput(values, stored),
    weight: values.weight ?? 0,
    url: values.url || undefined,
    classes: values.classes,
  }
}

export function toAttributeInput(values: SchemaNodeFormData, stored?: SchemaNodeRecord): BoostCheckAttributeInput {
  return { ...toItemInput(values, stored), field: values.field }
}

/**
 * Bounds left empty stay undefined here, whereas an empty weight would become 0.
 */
export function toOptionInput(values: SchemaNodeFormData, stored?: SchemaNodeRecord): BoostCheckOptionInput {
  return { ...toItemInput(values, stored), min: values.min, max: values.max }
}
