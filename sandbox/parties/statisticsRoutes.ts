/*
 * Answers the statistics questions about parties, from the table comparing them all to one party's
 * weeks, members and event days, and saves snapshots. Most routes narrow the reports through
 * matchingQuery and pass them on to the shared calculations. Two sets of reports are in play:
 * askedReports takes all of a party's reports, including those closed by a snapshot, while the
 * all-time route takes only the running ones. Reading goes through pathParty and saving through
 * editedParty.
 */
import { addMonths } from 'date-fns'
import type { DataList } from '@/api/paging'
import type {
  AllTimeStatistics,
  MemberStats,
  PartiesStatisticsReport,
  PartyEventDate,
  StatSnapshot,
  StatSnapshotInput,
  WeeklyStatistics,
} from '@/api/records/partyStatistics'
import { byId } from '../core/collections'
import { createRoutes, done, queryList, withinDates, type Call } from '../core/http'
import type { StoredParty } from '../core/model'
import { countedReports, type CountedReport } from '../core/reports'
import { toDay } from '../core/time'
import { editedParty, pathParty } from './access'
import { memberStats, reportsOfParty, summarise, tableFigures, weeklyStats, weekOf } from './figures'
import { runningReports, saveSnapshot, snapshotsOf } from './snapshots'

/**
 * The conditions add up: a report must fall within the dates and match both lists. Within a list
 * one hit is enough, and an empty or absent list admits everything.
 */
function matchingQuery(c: Call, reports: CountedReport[]): CountedReport[] {
  const admits = (name: string, id: number) => {
    const ids = queryList(c, name)
    // Query values are strings, so the numeric id is turned into one before comparing.
    return ids.length === 0 || ids.includes(String(id))
  }
  return reports.filter(
    ({ event }) =>
      withinDates(c, event.date) && admits('eventTypeIds', event.clanEventTypeId) && admits('eventIds', event.id),
  )
}

const askedReports = (c: Call) => matchingQuery(c, reportsOfParty(c.var.clan, pathParty(c).id))

export const partyStatisticsRoutes = createRoutes()

partyStatisticsRoutes.get('/parties/statistics', (c) => {
  const { clan } = c.var
  const reports = matchingQuery(c, countedReports(clan))
  // byId serves as a membership test here: a report counts when its party is among those given.
  const figures = (parties: StoredParty[]) => tableFigures(reports.filter((report) => byId(parties, report.partyId)))
  // A party without a type, or with one that can't be found, gets null for title and icon.
  const typeFields = (partyTypeId: number | null) => {
    const type = byId(clan.partyTypes, partyTypeId)
    return { partyTypeId, partyTypeTitle: type?.title ?? null, partyTypeIcon: type?.icon ?? null }
  }
  // The type rows come from the types in use, so a type without parties has no row and the parties
  // with none share one. Totals are computed from the reports themselves, not by adding up the
  // rows.
  return c.json<PartiesStatisticsReport>({
    parties: clan.parties.map((party) => ({
      partyId: party.id,
      partyTitle: party.title,
      partyLeaderNickname: byId(clan.users, party.partyLeaderId)?.nickname ?? null,
      isActive: party.isActive ?? true,
      ...typeFields(party.partyTypeId),
      ...figures([party]),
    })),
    partyTypes: [...new Set(clan.parties.map((party) => party.partyTypeId))].map((typeId) => {
      const parties = clan.parties.filter((party) => party.partyTypeId === typeId)
      return { ...typeFields(typeId), ...figures(parties), partyCount: parties.length }
    }),
    totals: tableFigures(reports),
  })
})

partyStatisticsRoutes.get('/parties/:id/statistics', (c) => {
  // A missing, unreadable or zero months value falls back to six. The limit is applied on top of
  // any dates in the query.
  const since = toDay(addMonths(Date.now(), -(Number(c.req.query('months')) || 6)))
  return c.json<WeeklyStatistics>({
    weeklyStats: weeklyStats(askedReports(c).filter(({ event }) => event.date >= since)),
  })
})

partyStatisticsRoutes.get('/parties/:id/all-time-statistics', (c) => {
  // Starts after the last snapshot, despite the route's name. Right after a save there are no
  // running reports, and the answer is an empty object.
  const reports = runningReports(c.var.clan, pathParty(c).id)
  if (reports.length === 0) return c.json<AllTimeStatistics>({})
  // Averages for the current week are null when no running report falls in it, which keeps
  // "nothing yet" apart from zero.
  const { totals, averages } = summarise(reports)
  return c.json<AllTimeStatistics>({
    allTime: { totals: { ...totals, activities: reports.length }, averages },
    currentWeek: weeklyStats(reports).find(({ week }) => week === weekOf(new Date()))?.averages ?? null,
  })
})

partyStatisticsRoutes.get('/parties/:id/member-stats', (c) =>
  c.json<DataList<MemberStats>>({ data: memberStats(c.var.clan, askedReports(c)) }),
)

partyStatisticsRoutes.get('/parties/:id/event-dates', (c) => {
  // Several events on one day give a single date, in the order the reports first mention it.
  const days = new Set(askedReports(c).map(({ event }) => event.date))
  return c.json<DataList<PartyEventDate>>({ data: [...days].map((date) => ({ date })) })
})

partyStatisticsRoutes.get('/parties/:id/stat-snapshots', (c) =>
  c.json<DataList<StatSnapshot>>({ data: snapshotsOf(c.var.clan, pathParty(c).id) }),
)

partyStatisticsRoutes.post('/parties/:id/save-statistics', async (c) => {
  // editedParty is evaluated first, so access is settled before the body is read or anything is
  // saved.
  saveSnapshot(c.var.clan, editedParty(c).id, await c.req.json<StatSnapshotInput>())
  return done(c)
})
