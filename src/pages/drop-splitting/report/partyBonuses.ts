import type { DropSplitSettings } from '@/api/records/dropSplit'

/** A bonus's id occurs once for each time it was given, so each one taken out removes a single occurrence. */
const without = (ids: string[], taken: string[]) =>
  taken.reduce((left, id) => (left.includes(id) ? left.toSpliced(left.lastIndexOf(id), 1) : left), ids)

export const bonusesOf = ({ partyBonuses }: DropSplitSettings, partyId: number): string[] =>
  partyBonuses?.find((entry) => entry.partyId === partyId)?.bonusIds ?? []

/** Gives and takes the bonuses in which `after` differs from `before`. Others may have given the party some as well. */
export function changePartyBonuses(
  settings: DropSplitSettings,
  partyId: number,
  before: string[],
  after: string[],
): DropSplitSettings {
  const bonusIds = [...without(bonusesOf(settings, partyId), without(before, after)), ...without(after, before)]
  const others = (settings.partyBonuses ?? []).filter((entry) => entry.partyId !== partyId)
  return { ...settings, partyBonuses: bonusIds.length > 0 ? [...others, { partyId, bonusIds }] : others }
}
