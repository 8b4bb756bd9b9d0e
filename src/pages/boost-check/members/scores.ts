/*
 * Derives scores, points, cell states and row order from the rows of a check. The functions are
 * pure and leave their input unchanged, so they can be called freely during rendering.
 */
import type { BoostCheckMember, BoostCheckMemberRow, BoostCheckScope } from '@/api/records/boostCheck'

/**
 * Inclusive, and compared with the unrounded score: 80 is complete, 79.9 is not.
 */
const BOOST_COMPLETE_THRESHOLD = 80

export function scopeScoreOf(member: BoostCheckMember, scope: BoostCheckScope): number {
  return (scope === 'party' ? member.partyBoostScore : member.boostScore) ?? 0
}

export function countComplete(rows: readonly BoostCheckMemberRow[], scope: BoostCheckScope): number {
  return rows.filter(({ user }) => scopeScoreOf(user, scope) >= BOOST_COMPLETE_THRESHOLD).length
}

const cellsOf = (row: BoostCheckMemberRow) => row.sections.flatMap((section) => section.attributes)

/** The server keeps a total of points only for the clan's checklist. */
export function scopePointsOf(row: BoostCheckMemberRow, scope: BoostCheckScope): number {
  if (scope === 'clan') return row.user.boostPoints ?? 0
  return cellsOf(row).reduce((sum, { numericValue }) => sum + (typeof numericValue === 'number' ? numericValue : 0), 0)
}

/** Asked for every cell of the table, so it builds no list. */
export function attributeValueOf(row: BoostCheckMemberRow, attributeId: number): number | null {
  for (const { attributes } of row.sections) {
    const cell = attributes.find(({ id }) => id === attributeId)
    if (cell) return cell.numericValue ?? null
  }
  return null
}

/**
 * Null, zero and negative values are missing whatever the weight. An absent or zero weight counts
 * as 1, so 0.5 is then partial and 1 complete.
 */
export function attainment(value: number | null, weight: number | undefined): 'complete' | 'partial' | 'missing' {
  if (value === null || value <= 0) return 'missing'
  return value >= (weight || 1) ? 'complete' : 'partial'
}

/**
 * Returns a new array. The sort is stable, so members keep their given order within each group.
 */
export function mainsFirst(rows: readonly BoostCheckMemberRow[]): BoostCheckMemberRow[] {
  return rows.toSorted((first, second) => Number(!first.user.isMain) - Number(!second.user.isMain))
}
