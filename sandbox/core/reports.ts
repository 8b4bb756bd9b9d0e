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

/** Whether its figures count. The event's points do in any case. */
export const isInStats = (report: StoredReport) => !report.excludeFromStats

/** The reports that splits pay for, oldest first. */
export function approvedReports(clan: Clan): CountedReport[] {
  return clan.reports
    .flatMap((report) => {
      const event = eventOfReport(clan, report)
      return event && report.status === ActivityReportStatus.APPROVED ? [{ ...report, event }] : []
    })
    .toSorted((a, b) => a.event.date.localeCompare(b.event.date))
}

/** The reports that statistics and rankings are summed from, oldest first. */
export const countedReports = (clan: Clan) => approvedReports(clan).filter(isInStats)
