/*
 * Keeps each party's closed seasons and tells which reports still count towards its running
 * figures. Saving a snapshot freezes the figures of the running reports and notes their ids;
 * runningReports later leaves those ids out, so each report is closed off at most once. The
 * snapshots are one list per clan, shared by all its parties and kept in the order they were
 * saved, which the readers and the next period's start rely on.
 */
import type { StatSnapshot, StatSnapshotInput } from '@/api/records/partyStatistics'
import { insert, removeWhere } from '../core/collections'
import type { Clan } from '../core/model'
import type { CountedReport } from '../core/reports'
import { slice } from '../core/slice'
import { dayFromToday } from '../core/time'
import { isDemo } from '../seed/clans'
import { memberStats, reportsOfParty, summarise, weeklyStats } from './figures'

interface StoredSnapshot extends StatSnapshot {
  partyId: number
  /** The reports it closed off: they no longer count towards the running totals. */
  reportIds: number[]
}

/**
 * The results are stored as computed and not worked out again when a snapshot is read.
 */
function frozenFigures(clan: Clan, reports: CountedReport[]) {
  const { kills, deaths, pvpDamage } = summarise(reports).totals
  const members = memberStats(clan, reports)
  return { kills, deaths, pvpDamage, eventCount: reports.length, members, weeklyStats: weeklyStats(reports) }
}

/** Two seasons of the first party, from before the demo's own events; its roster changed between them. */
function seedSnapshots(clan: Clan): StoredSnapshot[] {
  const recent = reportsOfParty(clan, 1)
  // With an odd number the first season gets the extra report: five split into three and two.
  const half = Math.ceil(recent.length / 2)
  // Spaces the reports three days apart on copies, so the real events keep their dates. With 140
  // days ago, the first three fall 140, 137 and 134 days back.
  const earlier = (reports: CountedReport[], daysAgo: number) =>
    reports.map((report, index) => ({
      ...report,
      event: { ...report.event, date: dayFromToday(3 * index - daysAgo) },
    }))
  const first = frozenFigures(clan, earlier(recent.slice(0, half), 140))
  const second = frozenFigures(clan, earlier(recent.slice(half), 95))
  // The last member of the first season is put back under another name and without a userId, as
  // someone who no longer has an account. With no members there is nothing to replace.
  const veteran = first.members.pop()
  if (veteran) first.members.push({ ...veteran, userId: undefined, nickname: 'Hollis' })

  // With no report ids the seeded seasons close nothing, so the reports they were modelled on
  // still count as running.
  const shared = { partyId: 1, reportIds: [] }
  return [
    { ...shared, ...first, id: 1, title: 'Season 1', periodStart: null, periodEnd: dayFromToday(-100) },
    {
      ...shared,
      ...second,
      id: 2,
      title: 'Season 2',
      description: 'The season we took the castle.',
      periodStart: dayFromToday(-100),
      periodEnd: dayFromToday(-50),
    },
  ]
}

const allSnapshots = slice((clan: Clan) => (isDemo(clan) ? seedSnapshots(clan) : []))

/** Newest first. */
export const snapshotsOf = (clan: Clan, partyId: number) =>
  allSnapshots(clan)
    .filter((snapshot) => snapshot.partyId === partyId)
    .toReversed()

/** What the party has done since its last snapshot. */
export function runningReports(clan: Clan, partyId: number): CountedReport[] {
  // If a party has reports 1 to 4 and its snapshots closed 1 and 2, reports 3 and 4 are returned.
  const closed = new Set(snapshotsOf(clan, partyId).flatMap((snapshot) => snapshot.reportIds))
  return reportsOfParty(clan, partyId).filter((report) => !closed.has(report.id))
}

/**
 * The arguments are evaluated before insert runs, so the first entry of snapshotsOf is still the
 * previous snapshot. Its end becomes the new start, and a party's first snapshot starts at null.
 */
export function saveSnapshot(clan: Clan, partyId: number, { title, description }: StatSnapshotInput): void {
  const reports = runningReports(clan, partyId)
  insert(allSnapshots(clan), {
    ...frozenFigures(clan, reports),
    partyId,
    title,
    description,
    periodStart: snapshotsOf(clan, partyId)[0]?.periodEnd ?? null,
    periodEnd: dayFromToday(0),
    reportIds: reports.map((report) => report.id),
  })
}

/**
 * If the reports stayed while their snapshots went, the closed ones would count as running again;
 * the party's deletion removes both.
 */
export function forgetSnapshots(clan: Clan, partyId: number): void {
  removeWhere(allSnapshots(clan), (snapshot) => snapshot.partyId === partyId)
}
