import { ActivityReportStatus } from '@tarnwick/common'
import { byId, insert } from './collections'
import type { Clan, StoredEvent, StoredReport } from './model'

export const eventOfReport = (clan: Clan, report: StoredReport) =>
  byId(clan.events, byId(clan.divisions, report.clanEventDivisionId)?.clanEventId)

/** Placing a party in a division is what creates its pending report. */
export function placeParty(clan: Clan, clanEventDivisionId: number, partyId: number): StoredReport {
  return insert(clan.reports, {
    clanEventDivisionId,
    partyId,
    status: ActivityReportStatus.PENDING,
    screenshot: '',
    points: 0,
    kills: null,
    deaths: null,
    pvpDamage: null,
    pveDamage: 0,
    bonus: 0,
    penalty: 0,
    excludeFromStats: false,
    memberActivities: [],
    borrowedMembers: [],
    skills: {},
  })
}

export type CountedReport = StoredReport & { event: StoredEvent }

/** The reports that statistics, rankings and splits are all summed from, oldest first. */
export function countedReports(clan: Clan): CountedReport[] {
  return clan.reports
    .flatMap((report) => {
      const event = eventOfReport(clan, report)
      const counts = report.status === ActivityReportStatus.APPROVED && !report.excludeFromStats
      return event && counts ? [{ ...report, event }] : []
    })
    .toSorted((a, b) => a.event.date.localeCompare(b.event.date))
}
