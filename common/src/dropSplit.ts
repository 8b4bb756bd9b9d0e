import { PartyRoleMetric, TopReference } from './enums/dropSplitting'

/** For a party type that has no entry of its own in the `NEW` method's settings. */
export const DEFAULT_TYPE_SPLIT_SETTINGS: { topCount: number | null; reference: TopReference; supportPercent: number } =
  {
    topCount: null,
    reference: TopReference.CLAN_TOP,
    supportPercent: 100,
  }

/** Both ends are allowed. */
export const DROP_SPLIT_LIMITS = {
  topCount: { min: 1, max: 20 },
  ownPlayWeight: { min: 0, max: 100 },
  coefficient: { min: 0, max: 10 },
  supportPercent: { min: 0, max: 300 },
  pointsPerPerson: { min: 0, max: 100 },
  bonusPoints: { min: 0, max: 1000 },
  bonuses: { max: 20 },
  bonusName: { max: 40 },
} as const

interface Headcount {
  people: number
  bonus?: number | null
  penalty?: number | null
  borrowedMembersCount?: number | null
  lentMembersCount?: number | null
}

/** A party's score for one event: a borrowed member counts for the party that lent them. */
export function effectiveHeadcount(entry: Headcount): number {
  const gained = (entry.bonus ?? 0) + (entry.lentMembersCount ?? 0)
  const lost = (entry.penalty ?? 0) + (entry.borrowedMembersCount ?? 0)
  return entry.people + gained - lost
}

/** `a / b` to two decimals, or `a` when `b` is 0: with no deaths, the kill ratio is the kills. */
export function safeRatio(a: number, b: number): number {
  return b === 0 ? a : Math.round((a * 100) / b) / 100
}

export function topCountForRole(
  settings: { topCount?: number | null; pveTopCount?: number | null },
  metric: PartyRoleMetric | null | undefined,
): number | null {
  const ownCount = metric === PartyRoleMetric.PVE_DAMAGE ? settings.pveTopCount : null
  return ownCount ?? settings.topCount ?? null
}
