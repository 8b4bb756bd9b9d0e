/*
 * Puts one schema through a table of small changes to a valid record and compares the whole error
 * map, so a missing or extra message fails the row.
 */
import { expect, test } from 'vitest'
import {
  check,
  each,
  integer,
  max,
  maxLength,
  min,
  minItems,
  minLength,
  required,
  shape,
  trimmed,
  url,
  when,
} from './rules'
import { validateValues, type FormSchema } from './schema'
import type { FormErrors } from './types'

interface Values {
  title: string
  link: string
  kind: 'raid' | 'siege'
  level: number | undefined
  amount: string
  rows: { from: number; to: number }[]
  tags: string[]
}

/**
 * Order decides which title message stays: one blank is too short for minLength, while three
 * blanks pass it and then fail as required once trimmed.
 */
const schema: FormSchema<Values> = {
  title: [minLength(2), trimmed(required()), maxLength(5)],
  link: [url()],
  level: [when((values) => values.kind === 'raid', required()), min(0), max(85), integer(() => 'Whole')],
  amount: [min(1)],
  rows: [
    minItems(1),
    each(
      shape({
        to: [
          check(
            (to, row) => to > row.from,
            () => 'Too early',
          ),
        ],
      }),
    ),
  ],
  tags: [each(required())],
}
/**
 * Empty link, amount and tags break no rule, and level 0 counts as a value.
 */
const valid: Values = {
  title: 'Raid',
  link: '',
  kind: 'raid',
  level: 0,
  amount: '',
  rows: [{ from: 1, to: 2 }],
  tags: [],
}

// Paths grow from the inside out: shape reports to, each puts index 0 before it, and the field
// name completes rows.0.to. 85.5 breaks both max and integer, but max comes first; 1-2 coerces to
// NaN and so fails min.
test.each<[Partial<Values>, FormErrors]>([
  [{}, {}],
  [{ title: '' }, { title: 'Required field' }],
  [{ title: ' ' }, { title: 'Minimum 2 characters' }],
  [{ title: '   ' }, { title: 'Required field' }],
  [{ link: 'https://example.com/a' }, {}],
  [{ link: 'javascript:alert(1)' }, { link: 'Please enter a valid URL' }],
  [{ level: undefined }, { level: 'Required field' }],
  [{ level: undefined, kind: 'siege' }, {}],
  [{ level: 85.5 }, { level: 'Maximum value is 85' }],
  [{ level: 1.5 }, { level: 'Whole' }],
  [{ amount: '12' }, {}],
  [{ amount: '1-2' }, { amount: 'Minimum value is 1' }],
  [{ rows: [] }, { rows: 'Minimum 1 item' }],
  [{ rows: [{ from: 2, to: 2 }] }, { 'rows.0.to': 'Too early' }],
  [{ tags: ['a', ''] }, { 'tags.1': 'Required field' }],
])('%j gives %j', (change, errors) => expect(validateValues(schema, { ...valid, ...change })).toEqual(errors))
