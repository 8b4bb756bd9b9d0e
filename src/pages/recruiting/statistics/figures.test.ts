/*
 * Checks the figures behind the charts: rounded shares in segment labels, and the filtering, order
 * and scale of the class rows.
 */
import { expect, test } from 'vitest'
import { i18n } from '@/locales/i18n'
import { classRows, funnelStages } from './figures'

test('segments are labelled with their rounded shares, and an empty chart with zeros', () => {
  // Three equal parts are 33.3 each and round to 33, so the labels add up to 99.
  const completed = { count: 0, helped: 1, notHelped: 1, recreated: 1 }
  const stages = funnelStages(
    { filled: { count: 8, pending: { count: 0 }, completed }, abandoned: { count: 2 } },
    i18n.t,
  )
  expect(stages.map(({ segments }) => segments.map(({ label }) => label).join())).toEqual([
    'Filled (80%),Abandoned (20%)',
    'Pending (0%),Closed (0%)',
    'Helped (33%),Not Helped (33%),Recreated (33%)',
  ])
})

test('classes nobody asked for are dropped, and the scale is at least 1', () => {
  // MAESTRO has the highest percentage but no count, so it must neither appear nor raise the scale
  // to 40.
  const { rows, maxPercentage } = classRows({
    TITAN: { count: 1, percentage: 0.2 },
    MAESTRO: { count: 0, percentage: 40 },
    CARDINAL: { count: 2, percentage: 0.5 },
  })
  expect(rows.map(({ characterClass }) => characterClass)).toEqual(['CARDINAL', 'TITAN'])
  expect(maxPercentage).toBe(1)
})
