/*
 * Shapes stored clan events and divisions into the records the API returns, resolving ids against
 * the clan's own collections on each read. An event gains its type. A division gets its parties
 * from the reports filed for it, so a party without a report in that division does not appear.
 */
import type { ClanEvent, ClanEventDivision } from '@/api/records/event'
import { byId } from '../core/collections'
import type { Call } from '../core/http'
import type { Clan, StoredDivision, StoredEvent } from '../core/model'
import { partySummary } from '../core/roster'
import { availableSkillsOf } from '../skills/charges'

export const reportsIn = (clan: Clan, division: StoredDivision) =>
  clan.reports.filter((report) => report.clanEventDivisionId === division.id)

export const divisionsOf = (clan: Clan, eventId: number) =>
  clan.divisions.filter((division) => division.clanEventId === eventId)

export const presentEvent = (clan: Clan, event: StoredEvent): ClanEvent => ({
  ...event,
  type: byId(clan.eventTypes, event.clanEventTypeId),
})

export function presentDivision(c: Call, division: StoredDivision): ClanEventDivision {
  const { clan, world } = c.var
  return {
    id: division.id,
    division: division.division,
    parties: reportsIn(clan, division).map((report) => {
      // The report is the row here, so it stays in the list even when this lookup finds no party;
      // the falsy result then passes straight through as `party`.
      const party = byId(clan.parties, report.partyId)
      return {
        id: report.id,
        partyId: report.partyId,
        party: party && partySummary(clan, party),
        status: report.status,
        availableSkills: availableSkillsOf(world, report),
      }
    }),
  }
}
