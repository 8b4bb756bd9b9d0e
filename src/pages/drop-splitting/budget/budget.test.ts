/*
 * Covers the pure parts of the budget pages: amount formatting, the two progress functions, the
 * conversion between records and form values, and the contribution rules. Nothing is rendered and
 * no request is made.
 */
import { expect, test, vi } from 'vitest'
import type { Budget } from '@/api/records/budget'
import { validateValues } from '@/components/form/schema'
import { budgetProgress, formatBudgetAmount, partyProgress } from './amounts'
import { budgetInput, budgetUpdate, budgetValues, contributionSchema, type ContributionValues } from './forms'

// The second row has no gold name and falls back to "Gold"; the third shows that Adena ignores the
// gold name and that 999,999 rounds up to the next suffix.
test.each([
  [1500, 'GOLD', 'Coins', '1.5K Coins'],
  [999, 'GOLD', undefined, '999 Gold'],
  [999_999, 'ADENA', 'Coins', '1M Adena'],
])('%i %s with the gold name %s reads %s', (amount, currency, goldName, text) => {
  expect(formatBudgetAmount(amount, currency, goldName)).toBe(text)
})

// 200 of 150 is 133.3, rounded to 133 for a budget and cut to 100 for a party. A divisor of 0 must
// give 0, not Infinity.
test('a budget may pass 100%, a party may not, and nothing asked is no progress', () => {
  expect([150, 0].map((targetAmount) => budgetProgress({ currentAmount: 200, targetAmount }))).toEqual([133, 0])
  expect([150, 0].map((asked) => partyProgress(200, asked))).toEqual([100, 0])
})

// toEqual treats undefined properties as absent, so it accepts the undefined description and
// deadline, whereas the null in the update has to be there. Month 2 in the Date below is March.
test('no deadline is left out of a new budget and cleared on an existing one', () => {
  const values = { ...budgetValues(undefined), title: 'Hall', targetAmount: '500' }
  expect(budgetInput(values)).toEqual({ title: 'Hall', targetAmount: 500, currencyUnit: 'ADENA' })
  expect(budgetUpdate(values)).toEqual({ title: 'Hall', targetAmount: 500, status: 'ACTIVE', deadline: null })
  expect(budgetInput({ ...values, deadline: new Date(2025, 2, 5) }).deadline).toBe('2025-03-05')
})

// Midnight UTC on 5 March is still the afternoon of 4 March in Los Angeles, so reading the
// timestamp as local time would lose a day.
test('a deadline that arrives as midnight UTC keeps its day west of Greenwich', () => {
  vi.stubEnv('TZ', 'America/Los_Angeles')
  const budget = { deadline: '2025-03-05T00:00:00.000Z' } as Budget
  expect(budgetUpdate(budgetValues(budget)).deadline).toBe('2025-03-05')
  vi.unstubAllEnvs()
})

const LINK_MESSAGE = 'The link must start with http:// or https://'

// Each case changes a valid contribution, so the expected errors stem from that change alone. The
// last link is 513 characters long, one over the limit.
test.each<[Partial<ContributionValues>, object]>([
  [{}, {}],
  [{ amount: '' }, { amount: 'Required field' }],
  [{ amount: '0' }, { amount: 'Please enter a valid amount' }],
  [{ amount: '1.2.3' }, { amount: 'Please enter a valid amount' }],
  [{ screenshotLink: '' }, { screenshot: 'Required field' }],
  [{ screenshotLink: '', screenshot: [new File([], 'proof.png')] }, {}],
  [{ screenshotLink: 'ftp://example.com/a.png' }, { screenshotLink: LINK_MESSAGE }],
  [{ screenshotLink: 'https://example.com/'.padEnd(513, 'a') }, { screenshotLink: LINK_MESSAGE }],
])('contribution rules, case %#', (changes, errors) => {
  const values: ContributionValues = {
    amount: '5',
    currencyUnit: 'GOLD',
    note: '',
    screenshot: [],
    screenshotLink: 'https://example.com/a.png',
    ...changes,
  }
  expect(validateValues(contributionSchema, values)).toEqual(errors)
})
