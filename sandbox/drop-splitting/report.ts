/*
 * Splits a drop's gold among the parties that have approved reports in its date range. Reports are
 * gathered per party, scored per event, summed and multiplied into a row of points, and the gold
 * left after class bonuses is shared out by those points. The classic and the new method run
 * through the same splitDrop, and optional rules that are absent fall back to neutral values. The
 * preview runs it twice, with the new and the stored settings, to set the two results side by
 * side.
 */
import { effectiveHeadcount } from '@tarnwick/common'
import type {
  ClanDropReport,
  ClanEventScore,
  ClassBonusMap,
  DropSplitColumnSettings,
  DropSplitPreview,
  DropSplitReportRow,
  DropSplitSettings,
} from '@/api/records/dropSplit'
import { lentMembersOf } from '../activity/present'
import { partyBoostScore } from '../boost-check/scores'
import { byId, sumBy } from '../core/collections'
import type { Clan, StoredParty } from '../core/model'
import { approvedReports, type CountedReport, isInStats } from '../core/reports'
import { partySummary } from '../core/roster'
import { measureDamage, type PartyDamage } from './damage'

export interface Drop {
  startDate: string
  endDate: string
  gold: number
}

/** The classic method is the new one without named bonuses, points per person and a damage multiplier. */
type Rules = DropSplitColumnSettings & Partial<DropSplitSettings>

interface Attendance extends PartyDamage {
  party: StoredParty
  reports: CountedReport[]
}

/**
 * Gathers what each party did in the range. Parties without an approved report there are left out,
 * so they get no row.
 */
function attendanceIn(clan: Clan, { startDate, endDate }: Drop): Attendance[] {
  // Both end days count, and "yyyy-MM-dd" dates compare correctly as text.
  const inRange = approvedReports(clan).filter(({ event }) => event.date >= startDate && event.date <= endDate)
  return clan.parties
    .map((party) => {
      const reports = inRange.filter(({ partyId }) => partyId === party.id)
      // Damage comes only from reports that count in statistics, while reports keeps the others
      // too because they still earn points.
      const measured = reports.filter(isInStats)
      const pvpDamage = sumBy(measured, (report) => report.pvpDamage)
      const pveDamage = sumBy(measured, (report) => report.pveDamage)
      return {
        party,
        reports,
        partyId: party.id,
        partyTypeId: party.partyTypeId,
        title: party.title,
        pvpDamage,
        pveDamage,
      }
    })
    .filter(({ reports }) => reports.length > 0)
}

function scoreOf(clan: Clan, report: CountedReport, rules: Rules): ClanEventScore {
  const { id, event, points: people, bonus, penalty, screenshot } = report
  const pointsPerPerson =
    rules.pointsPerPerson?.find((each) => each.clanEventTypeId === event.clanEventTypeId)?.pointsPerPerson ?? 1
  // A guest without a party counts for the one they stood with.
  const borrowedMembersCount = report.borrowedMembers.filter(({ sourcePartyId }) => sourcePartyId !== null).length
  const lentMembersCount = lentMembersOf(clan, report).length
  // The headcount is settled before it is multiplied, and bonus and penalty enter only in the
  // second call, so points per person don't scale them. With a headcount of 40 and 2 points per
  // person, 80 goes into that call.
  const headcount = effectiveHeadcount({ people, borrowedMembersCount, lentMembersCount })
  return {
    id,
    clanEventId: event.id,
    people,
    pointsPerPerson,
    bonus,
    penalty,
    borrowedMembersCount,
    lentMembersCount,
    points: effectiveHeadcount({ people: headcount * pointsPerPerson, bonus, penalty }),
    kills: report.kills ?? 0,
    deaths: report.deaths ?? 0,
    pvpDamage: report.pvpDamage ?? 0,
    screenshot,
  }
}

function classBonusOf({ party, reports }: Attendance, bonuses: ClassBonusMap = {}): number {
  // A report outside the statistics need not say who came.
  const listed = reports.filter(isInStats)
  // Without this, 0 >= threshold * 0 would hold below and give members the bonus for no
  // attendance.
  if (listed.length === 0) return 0
  return sumBy(party.members, (member) => {
    const bonus = bonuses[member.class]
    const attended = listed.filter((report) => report.memberActivities.some(({ userId }) => userId === member.userId))
    // Compares in whole numbers instead of dividing. With a threshold of 70 and 10 listed reports,
    // attending 7 gives 700 >= 700 and earns the amount, and attending 6 doesn't.
    return bonus && attended.length * 100 >= bonus.threshold * listed.length ? bonus.amount : 0
  })
}

function rowOf(clan: Clan, attendance: Attendance, rules: Rules, damageMultiplier?: number): DropSplitReportRow {
  const { party } = attendance
  // Hiding a column also takes its factor out of the calculation, so hidden names must match the
  // names used here and the keys of factors below.
  const counts = (factor: string) => !rules.hiddenColumns?.includes(factor)
  const cms = attendance.reports.map((report) => scoreOf(clan, report, rules))
  const given = rules.partyBonuses?.find(({ partyId }) => partyId === party.id)
  const extraBonusIds = given && counts('extraPoints') ? given.bonusIds : []
  const extraPoints = sumBy(extraBonusIds, (bonusId) => rules.bonuses?.find(({ id }) => id === bonusId)?.points)
  // With attendance hidden, parties start from an equal 100 points instead of the sum of their
  // events.
  const initialNumberOfPoints = (counts('eventAttendance') ? sumBy(cms, ({ points }) => points) : 100) + extraPoints
  const boostScore = partyBoostScore(clan, party, null)
  const partyTypeMultiplier = byId(clan.partyTypes, party.partyTypeId)?.coefficient ?? 1

  // Boost score and drop points are percentages, so 100 means unchanged. The classic method passes
  // no damage multiplier and gets 1.
  const factors = {
    boostScore: boostScore / 100,
    typeMultiplier: partyTypeMultiplier,
    damageMultiplier: damageMultiplier ?? 1,
    pointsMultiplier: party.dropPointsMultiplier / 100,
  }
  const points = Object.entries(factors).reduce(
    (total, [name, factor]) => total * (counts(name) ? factor : 1),
    initialNumberOfPoints,
  )

  // Total points are rounded down to a quarter: 81.9 becomes 327 / 4 = 81.75. The gold stays null
  // here because its value per point needs the rows of the other parties, and splitDrop fills it
  // in.
  return {
    id: party.id,
    partyInfo: partySummary(clan, party),
    initialNumberOfPoints,
    extraPoints,
    extraBonusIds,
    boostScore,
    partyTypeMultiplier,
    damageMultiplier,
    dropPointsMultiplier: party.dropPointsMultiplier,
    totalNumberOfPoints: Math.floor(points * 4) / 4,
    goldEarned: null,
    classBonusGold: classBonusOf(attendance, rules.classBonuses ?? {}),
    cms,
  }
}

/** For each event, a guest gets what one person's point earned the party. */
function guestsOf(clan: Clan, reports: CountedReport[], goldPerPerson: number) {
  // One entry per visit, with repeats kept, because the number of repeats is the number of events
  // to pay for.
  const visits = reports
    .flatMap(({ borrowedMembers }) => borrowedMembers.filter(({ sourcePartyId }) => sourcePartyId === null))
    .map(({ userId }) => userId)
  // Rounds down before multiplying, so 1,250.7 per person over 3 visits gives 3,750.
  return [...new Set(visits)].map((userId) => ({
    nickname: byId(clan.users, userId)?.nickname ?? '',
    gold: Math.floor(goldPerPerson) * visits.filter((id) => id === userId).length,
  }))
}

export function splitDrop(
  clan: Clan,
  drop: Drop,
  rules: Rules,
  multiplierOf?: (party: PartyDamage) => number,
): ClanDropReport {
  const attendance = attendanceIn(clan, drop)
  const rows = attendance.map((each) => ({
    reports: each.reports,
    row: rowOf(clan, each, rules, multiplierOf?.(each)),
  }))
  // Class bonuses come off the top. If they exceed the gold, the rest is 0 and points earn
  // nothing.
  const rest = Math.max(drop.gold - sumBy(rows, ({ row }) => row.classBonusGold), 0)
  // From 1,000,000 gold with 40,000 in class bonuses, 240 points earn 4,000 each. The 1 avoids a
  // division by zero when no party has points.
  const goldPerPoint = rest / (sumBy(rows, ({ row }) => row.totalNumberOfPoints) || 1)

  // Without gold the report shows points only: goldEarned is null and class bonuses are 0. Guests'
  // gold is listed beside the party's and isn't subtracted from it. It divides by the initial
  // points, so the party's multipliers carry over to its guests.
  const data = rows.map(({ row, reports }) => {
    const byPoints = row.totalNumberOfPoints * goldPerPoint
    return {
      ...row,
      goldEarned: drop.gold > 0 ? Math.floor(byPoints) + row.classBonusGold : null,
      classBonusGold: drop.gold > 0 ? row.classBonusGold : 0,
      guests: guestsOf(clan, reports, byPoints / (row.initialNumberOfPoints || 1)),
    }
  })

  // The Set compares by identity, so an event reported by several parties appears once as long as
  // their reports carry the same event object.
  const cmsList = [...new Set(attendance.flatMap(({ reports }) => reports.map(({ event }) => event)))]
    .map(({ id, date, time, title, clanEventTypeId }) => {
      const type = byId(clan.eventTypes, clanEventTypeId)
      return {
        id,
        date: `${date}T${time}:00`,
        type: type?.title ?? title,
        logoUrl: type?.logoUrl,
        imageUrl: type?.imageUrl,
      }
    })
    .toSorted((a, b) => a.date.localeCompare(b.date))

  return {
    data: data.toSorted((a, b) => b.totalNumberOfPoints - a.totalNumberOfPoints),
    cmsList,
    goldPerPoint,
    hiddenColumns: rules.hiddenColumns,
  }
}

/** The new method with `settings`, compared with what the `stored` ones give. */
export function previewSplit(clan: Clan, drop: Drop, settings: DropSplitSettings, stored = settings): DropSplitPreview {
  // Both measurements use this one attendance, so differences between now and new come from the
  // settings alone.
  const attendance = attendanceIn(clan, drop)
  const { multiplierOf, ...measures } = measureDamage(clan.partyTypes, attendance, settings)
  const multiplierNow = measureDamage(clan.partyTypes, attendance, stored).multiplierOf
  const report = splitDrop(clan, drop, settings, multiplierOf)
  const reportNow = splitDrop(clan, drop, stored, multiplierNow)

  // Leaves the stored party and its reports out of the answer, keeping only the damage figures.
  const parties = attendance.map(({ party: _party, reports: _reports, ...party }) => ({
    ...party,
    damage: party.pvpDamage + party.pveDamage,
    damageMultiplierNow: multiplierNow(party),
    damageMultiplierNew: multiplierOf(party),
    goldNow: byId(reportNow.data, party.partyId)?.goldEarned ?? null,
    goldNew: byId(report.data, party.partyId)?.goldEarned ?? null,
  }))
  // Undefined when no party did damage, which becomes a null topParty.
  const [top] = parties.filter(({ damage }) => damage > 0).toSorted((a, b) => b.damage - a.damage)

  return {
    ...measures,
    parties,
    report,
    topParty: top ? { partyId: top.partyId } : null,
    goldPerPointNew: report.goldPerPoint ?? 0,
  }
}
