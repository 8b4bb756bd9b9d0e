/*
 * Answers three leadership views, per member, per party and per event, from one selection of the
 * clan's counted reports. askedReports applies the event and date filters they share, and each
 * route then groups the result and adds it up with sumStats. Nothing is stored, so the figures
 * follow the reports at the moment of the request.
 */
import { safeRatio } from '@tarnwick/common'
import type { LeadershipMemberEntry, LeadershipPartyEntry, LeadershipTrendPoint } from '@/api/leadership'
import type { DataList } from '@/api/paging'
import { type BattleStats, sumStats } from '@/utils/numbers'
import { byId } from '../core/collections'
import { createRoutes, queryList, type Call } from '../core/http'
import { countedReports } from '../core/reports'
import { partySummary } from '../core/roster'
import { memberStats } from '../parties/figures'

function askedReports(c: Call) {
  // An absent list leaves this empty, which the filter below reads as all events.
  const eventIds = queryList(c, 'event_ids').map(Number)
  // Either bound may be missing, and a day equal to a bound is included.
  const { start_date: start, end_date: end } = c.req.query()
  return countedReports(c.var.clan)
    .filter(({ event }) => eventIds.length === 0 || eventIds.includes(event.id))
    .filter(({ event }) => (!start || event.date >= start) && (!end || event.date <= end))
}

/**
 * The ratio is taken from summed kills and deaths, so it has to be added after sumStats; averaging
 * the ratios of single reports would give another figure.
 */
const withKda = (stats: BattleStats) => ({ ...stats, kda: safeRatio(stats.kills, stats.deaths) })

export const leadershipRoutes = createRoutes()

leadershipRoutes.get('/leadership/members', (c) => {
  const { clan } = c.var
  const askedClass = c.req.query('character_class')
  // The class filter works on finished member figures, not on reports. Summing a list of one gives
  // a member the same set of figures as a party gets.
  const data = memberStats(clan, askedReports(c))
    .filter((member) => !askedClass || member.class === askedClass)
    .map((member) => ({
      // A deleted member's figures stay, under the nickname alone.
      userId: byId(clan.users, member.userId)?.id ?? null,
      nickname: member.nickname,
      class: member.class ?? null,
      ...withKda(sumStats([member])),
    }))
  return c.json<DataList<LeadershipMemberEntry>>({ data })
})

leadershipRoutes.get('/leadership/parties', (c) => {
  const { clan } = c.var
  const reports = askedReports(c)
  const data = clan.parties.flatMap((party) => {
    const own = reports.filter((report) => report.partyId === party.id)
    // A party with no report in the selection is left out instead of being listed with zeros.
    if (own.length === 0) return []
    const { id, title, pl, partyType } = partySummary(clan, party)
    const names = { title, leaderNickname: pl?.nickname ?? null, partyTypeIcon: partyType?.icon ?? ('' as const) }
    return [{ partyId: id, ...names, ...withKda(sumStats(own)) }]
  })
  return c.json<DataList<LeadershipPartyEntry>>({ data })
})

leadershipRoutes.get('/leadership/trend', (c) => {
  const { user_id: userId, party_id: partyId } = c.req.query()
  const reports = askedReports(c).filter((report) => !partyId || report.partyId === Number(partyId))
  // Several parties may report on the same event, and the Set joins them by object identity: three
  // reports on two events make two points, in report order.
  const data = [...new Set(reports.map(({ event }) => event))].flatMap((event) => {
    const own = reports.filter((report) => report.event === event)
    // For one member the rows are that person's lines within the reports; otherwise they are the
    // whole reports.
    const rows = userId
      ? own.flatMap((report) => report.memberActivities).filter((line) => line.userId === Number(userId))
      : own
    const label = byId(c.var.clan.eventTypes, event.clanEventTypeId)?.title ?? ''
    // An event where the asked member has no line yields no point, so the trend has a gap there
    // and not a zero.
    return rows.length > 0 ? [{ eventId: event.id, label, date: event.date, ...sumStats(rows) }] : []
  })
  return c.json<DataList<LeadershipTrendPoint>>({ data })
})
