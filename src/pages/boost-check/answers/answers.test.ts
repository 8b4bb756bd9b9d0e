/*
 * Checks the round trip from a stored check to the panel's flat values and back to the answers
 * that are sent, along with change detection and the default range maximum. The attribute under
 * test is closed to the class that answers, so each case also shows that hidden attributes are
 * still sent.
 */
import { expect, test } from 'vitest'
import type { BoostCheckAttribute, BoostCheckOption, BoostCheckValue, UserBoostCheck } from '@/api/records/boostCheck'
import { hasChanges, rangeMaxOf, toAnswers, toValues } from './answers'

const option = (id: number, more?: Partial<BoostCheckOption>) => ({ id, title: {}, weight: 1, ...more })
/**
 * For a CARDINAL, options 1 and 3 remain: the first lists no classes and so is open to all, the
 * second is for TITAN.
 */
const OPTIONS = [option(1), option(2, { classes: ['TITAN'] }), option(3, { classes: ['CARDINAL'] })]

function checkOf(field: BoostCheckAttribute['field'], value?: BoostCheckValue): UserBoostCheck {
  const expected: BoostCheckAttribute = {
    ...option(9, { classes: ['TITAN'] }),
    field,
    isActive: true,
    options: OPTIONS,
  }
  return { sections: [{ id: 1, title: {}, attributes: [{ expected, current: value && { value } }] }] }
}

const range = (...pairs: [number, number][]) => ({
  rangeValue: pairs.map(([optionId, value]) => ({ optionId, value })),
})

// Ids come back in option order, so [3, 2, 1] turns into [1, 3]. In the range, the 7 of option 2
// is dropped and option 1, which had no number, gets 0.
test.each<[BoostCheckAttribute['field'], BoostCheckValue | undefined, BoostCheckValue]>([
  ['BOOLEAN', { booleanValue: true }, { booleanValue: true }],
  ['BOOLEAN', undefined, { booleanValue: false }],
  ['ALL_FROM', { idsList: [3, 2, 1] }, { idsList: [1, 3] }],
  ['ANY_FROM', { id: 3 }, { id: 3 }],
  ['ANY_FROM', { id: 2 }, { id: null }],
  ['RANGE', range([2, 7], [3, 5]), range([1, 0], [3, 5])],
])('a hidden %s stored as %j is sent back as %j', (field, stored, sent) => {
  const check = checkOf(field, stored)
  expect(toAnswers(check, toValues(check, 'CARDINAL'), 'CARDINAL')).toEqual([{ attributeId: 9, value: sent }])
})

// A missing key is undefined, which strict comparison tells apart from false.
test('a first answer is a change even when it is a no', () => {
  expect(hasChanges({}, { attr_1: false })).toBe(true)
  expect(hasChanges({ attr_1: false }, { attr_1: false })).toBe(false)
})

test('a range without a maximum goes to 999', () => {
  expect([30, 0, null].map((max) => rangeMaxOf(option(1, { max })))).toEqual([30, 999, 999])
})
