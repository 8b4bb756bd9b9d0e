/*
 * Pure helpers for the party list: discharge group choices and filtering, the display title, and
 * the figures on a card.
 */
import { safeRatio } from '@tarnwick/common'
import type { Party } from '@/api/records/party'
import { formatAbbreviated } from '@/utils/numbers'

export const NO_DISCHARGE_GROUP = 'none'

type Grouped = Pick<Party, 'dischargeGroup'>

export function dischargeGroupsOf(parties: readonly Grouped[]): number[] {
  // A missing group or 0 becomes an empty array, which flatMap drops. The numeric comparator is
  // needed because the default sort would put 10 before 2.
  return [...new Set(parties.flatMap(({ dischargeGroup }) => dischargeGroup || []))].toSorted((a, b) => a - b)
}

export function inDischargeGroup<Row extends Grouped>(parties: readonly Row[], filter: string | undefined): Row[] {
  // An undefined or empty filter keeps every row.
  return parties.filter(({ dischargeGroup }) => !filter || String(dischargeGroup || NO_DISCHARGE_GROUP) === filter)
}

export function partyDisplayTitle({ title, shortName }: Party): string {
  return shortName ? `${title} - ${shortName}` : title
}

export function ratioOrDash(kills: number, deaths: number): string {
  // Zero kills give a dash, not 0.00; 12 kills with 0 deaths give 12.00.
  const ratio = safeRatio(kills, deaths)
  return ratio ? ratio.toFixed(2) : '-'
}

export function cardFigures({ statistics }: Pick<Party, 'statistics'>) {
  const { allKills = 0, allDeaths = 0, pvpDamage = 0, eventCount = 0 } = statistics ?? {}
  // The guard avoids dividing by zero events. Damage that rounds to 0 also ends up as a dash.
  const damage = eventCount ? Math.round(pvpDamage / eventCount) : 0
  return { kd: ratioOrDash(allKills, allDeaths), damage: damage ? formatAbbreviated(damage) : '-' }
}
