import * as z from 'zod/mini'
import { i18n, type MessageKey } from '@/locales/i18n'
import { errorsOfField, validateValues, type FormSchema, type Rule } from './schema'
import type { FormErrors } from './types'

/**
 * Messages are translated when a rule is broken, so a schema can be a module constant. A key is given the rule's
 * limit as `count` (lengths) or `value` (numbers); a message that needs more is a function.
 */
export type RuleMessage = MessageKey | (() => string)

type Maybe<Value> = Value | null | undefined
type TextRule = Rule<Maybe<string>>
type NumberRule = Rule<Maybe<number | string>>
type ListRule = Rule<Maybe<readonly unknown[]>>
type ItemOf<List> = List extends readonly (infer Item)[] ? Item : NonNullable<List[keyof List]>

function translate(message: RuleMessage, limit: { count?: number; value?: number } = {}): string {
  return typeof message === 'function' ? message() : i18n.t(message, limit)
}

const hasNoValue = (value: unknown) => value === undefined || value === null || value === ''

/** An absent value passes: only `required` and `minItems` ask for one. */
function conformsTo(
  schema: z.ZodMiniType,
  message: RuleMessage,
  limit?: Parameters<typeof translate>[1],
): Rule<unknown> {
  return (value) => (hasNoValue(value) || schema.safeParse(value).success ? undefined : translate(message, limit))
}

/** An empty text and an empty list are no value; zero and false are. */
export function required(message: RuleMessage = 'common.validation.required'): Rule<unknown> {
  return (value) => (hasNoValue(value) || (Array.isArray(value) && !value.length) ? translate(message) : undefined)
}

export function minLength(count: number, message: RuleMessage = 'common.validation.min_length'): TextRule {
  return conformsTo(z.string().check(z.minLength(count)), message, { count })
}

export function maxLength(count: number, message: RuleMessage = 'common.validation.max_length'): TextRule {
  return conformsTo(z.string().check(z.maxLength(count)), message, { count })
}

export function matches(pattern: RegExp, message: RuleMessage): TextRule {
  return conformsTo(z.string().check(z.regex(pattern)), message)
}

/** An http or https address. */
export function url(message: RuleMessage = 'common.validation.invalid_url'): TextRule {
  return conformsTo(z.url({ protocol: /^https?$/ }), message)
}

// The number rules also read amounts that a form keeps as text.
export function min(value: number, message: RuleMessage = 'common.validation.min_value'): NumberRule {
  return conformsTo(z.coerce.number().check(z.gte(value)), message, { value })
}

export function max(value: number, message: RuleMessage = 'common.validation.max_value'): NumberRule {
  return conformsTo(z.coerce.number().check(z.lte(value)), message, { value })
}

export function integer(message: RuleMessage): NumberRule {
  return conformsTo(z.coerce.number().check(z.refine(Number.isInteger)), message)
}

export function minItems(count: number, message: RuleMessage = 'common.validation.min_items'): ListRule {
  return (list) => ((list?.length ?? 0) < count ? translate(message, { count }) : undefined)
}

export function maxItems(count: number, message: RuleMessage = 'common.validation.max_items'): ListRule {
  return (list) => ((list?.length ?? 0) > count ? translate(message, { count }) : undefined)
}

/** Any other rule. `passes` also sees absent values, and the fields beside this one. */
export function check<Value, Values>(
  passes: (value: Value, values: Values) => boolean,
  message: RuleMessage,
): Rule<Value, Values> {
  return (value, values) => (passes(value, values) ? undefined : translate(message))
}

/** Rules that hold only while the other fields say so. */
export function when<Value, Values>(
  applies: (values: Values) => boolean,
  ...rules: Rule<NoInfer<Value>, NoInfer<Values>>[]
): Rule<Value, Values> {
  return (value, values) => (applies(values) ? errorsOfField('', rules, value, values) : undefined)
}

/** Judges a text without its outer blanks. The form still holds and submits it as typed. */
export function trimmed<Values>(...rules: Rule<Maybe<string>, NoInfer<Values>>[]): Rule<Maybe<string>, Values> {
  return (text, values) => errorsOfField('', rules, text?.trim(), values)
}

/** Rules for the fields of a nested record; their `values` are that record. */
export function shape<Nested>(schema: NoInfer<FormSchema<NonNullable<Nested>>>): Rule<Nested> {
  return (nested) => (nested === undefined || nested === null ? undefined : validateValues(schema, nested))
}

/** Rules for every item of a list, or of a record keyed by id. */
export function each<List, Values>(...rules: NoInfer<Rule<ItemOf<NonNullable<List>>, Values>>[]): Rule<List, Values> {
  return (list, values) => {
    const errors: FormErrors = {}
    for (const [key, item] of Object.entries<ItemOf<NonNullable<List>>>(list ?? {})) {
      Object.assign(errors, errorsOfField(key, rules, item, values))
    }
    return errors
  }
}
