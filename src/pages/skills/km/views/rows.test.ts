/*
 * Checks the order and the filtering of the matrix's two axes against one shared set of entries.
 */
import { ActivityReportStatus, type ClanSkillType } from '@tarnwick/common'
import { expect, test } from 'vitest'
import type { DivisionParty } from '@/api/records/event'
import type { ClanSkill } from '@/api/records/skill'
import { buildSkillRows, shownParties } from './rows'

/**
 * `available` repeats the party id, so an expected state shows whose it is. The entry's own id is
 * 100 higher, so confusing it with the party id would fail the tests.
 */
const entry = (id: number, dischargeGroup: number | null, ...types: ClanSkillType[]): DivisionParty => ({
  id: id + 100,
  partyId: id,
  party: { id, title: `Party ${id}`, dischargeGroup },
  status: ActivityReportStatus.PENDING,
  availableSkills: types.map((type) => ({ type, available: id })),
})

const skill = (type: ClanSkillType, order: number): ClanSkill => ({
  id: order,
  type,
  order,
  title: type,
  cooldown: 60,
  imageUrl: '',
  isActiveClanEvent: true,
})

/**
 * The groups 2, 1, 0, 1 sort to parties 2, 4, 1, 3: equal groups keep their order and 0 goes last.
 * Party 5 has no skills and drops out.
 */
const entries = [
  entry(1, 2, 'MIRACLE', 'DOD'),
  entry(2, 1, 'FOE', 'NOISE'),
  entry(3, 0, 'DOD'),
  entry(4, 1, 'DOD'),
  entry(5, 1),
]

// SUBLIM is in the catalogue but no party names it, so it gets no row.
test('skills follow the catalogue; those it lacks come last, as they occur', () => {
  const rows = buildSkillRows(entries, [skill('DOD', 2), skill('NOISE', 1), skill('SUBLIM', 3)])
  expect(rows.map(({ type }) => type)).toEqual(['NOISE', 'DOD', 'MIRACLE', 'FOE'])
  expect(rows[0]?.data).toEqual({ 2: { type: 'NOISE', available: 2 } })
})

test('parties without skills are left out, and the rest can be sorted by discharge group', () => {
  expect(shownParties(entries, false).map(({ id }) => id)).toEqual([1, 2, 3, 4])
  expect(shownParties(entries, true).map(({ id }) => id)).toEqual([2, 4, 1, 3])
})
