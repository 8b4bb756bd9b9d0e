import type { TFunction } from 'i18next'
import type { SpotStatsRow } from '@/api/records/spot'

export interface PartyTotal extends Pick<SpotStatsRow, 'partyName' | 'partyIcon'> {
  key: string
  /** Farm and deff together, on every spot of the answer. */
  minutes: number
  rows: SpotStatsRow[]
}

/** The busiest party first. A deleted party has no id, and goes by its name. */
export function partyTotals(rows: readonly SpotStatsRow[]): PartyTotal[] {
  const parties = new Map<string, PartyTotal>()
  for (const row of rows) {
    const key = String(row.partyId ?? row.partyName)
    const party = parties.get(key) ?? { key, partyName: row.partyName, partyIcon: row.partyIcon, minutes: 0, rows: [] }
    party.minutes += row.farmMinutes + row.deffMinutes
    party.rows.push(row)
    parties.set(key, party)
  }
  return [...parties.values()].filter(({ minutes }) => minutes > 0).sort((a, b) => b.minutes - a.minutes)
}

export function formatHeldTime(minutes: number, t: TFunction): string {
  if (minutes < 1) return '—'
  if (minutes < 60) return t('locations.minutes', { count: Math.round(minutes) })
  return t('locations.statsHours', { count: Math.round(minutes / 6) / 10 })
}
