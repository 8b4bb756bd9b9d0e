import type { FormErrors } from './types'

/** Gives a message for the value, messages for the fields inside it, or nothing when all is well. */
export type Rule<Value, Values = unknown> = (value: Value, values: Values) => string | FormErrors | undefined

export type FieldRules<Values> = { [Name in keyof Values]?: readonly Rule<Values[Name], Values>[] }

/** Rules by field. A field shows the first rule it breaks. Validation never alters or drops a value. */
export type FormSchema<Values> = FieldRules<Values> | ((values: Values) => FieldRules<Values>)

/** Runs the rules in order, and files what they find under `name`. The first message for a path stays. */
export function errorsOfField<Value, Values>(
  name: string,
  rules: readonly Rule<Value, Values>[],
  value: Value,
  values: Values,
): FormErrors {
  const errors: FormErrors = {}
  for (const rule of rules) {
    const found = rule(value, values) ?? {}
    for (const [path, message] of Object.entries(typeof found === 'string' ? { '': found } : found)) {
      if (message) errors[[name, path].filter(Boolean).join('.')] ??= message
    }
  }
  return errors
}

export function validateValues<Values>(schema: FormSchema<Values> | undefined, values: Values): FormErrors {
  const fields = typeof schema === 'function' ? schema(values) : schema
  const errors: FormErrors = {}
  if (!fields) return errors
  for (const name in fields) Object.assign(errors, errorsOfField(name, fields[name] ?? [], values[name], values))
  return errors
}
