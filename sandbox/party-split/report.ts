/*
 * Works out how a party divides a drop among its guests, leaders and members. splitInParty picks
 * the clan reports and party events within the drop's dates, fills in attendance where the party
 * has marked none, turns each member's marks into points, and then shares out the gold. The
 * functions here change nothing in the ledger, so a split can be previewed repeatedly; whoever
 * stores the result must copy it, since it still refers to the live config.
 */
import type { Currency } from '@tarnwick/common'
import type {
  InPartyAttendanceEntry,
  InPartyDropReport,
  InPartyDropSplitConfig,
  InPartyGuest,
  InPartyMemberTypeConfig,
  InPartyReportEvent,
  MemberAttendance,
  PartyEvent,
  PartyEventType,
  PartyPeriod,
  PartyPeriodInput,
} from '@/api/records/partySplit'
import { memberBoost } from '../boost-check/scores'
import { byId, sumBy } from '../core/collections'
import type { Clan, StoredParty } from '../core/model'
import { approvedReports, type CountedReport } from '../core/reports'
import { partyMembers } from '../core/roster'
import { periodsOf } from '../drop-splitting/data'

/** What a party keeps for splitting its own drop. */
export interface PartyLedger {
  party: StoredParty
  config: InPartyDropSplitConfig
  eventTypes: PartyEventType[]
  events: PartyEvent[]
  /** By `attendanceKey`, then by user id. */
  attendance: Record<string, Record<string, MemberAttendance>>
  /** Latest first. */
  periods: PartyPeriod[]
}

/**
 * Clan events and party events are numbered apart, so the type is part of the key: clan:9 and
 * party:9 are different events.
 */
export const attendanceKey = (eventType: string, eventId: number) => `${eventType}:${eventId}`

export const clanReportsOf = (clan: Clan, party: StoredParty) =>
  approvedReports(clan).filter(({ partyId }) => partyId === party.id)

function listEvents(clan: Clan, ledger: PartyLedger, reports: CountedReport[]): InPartyReportEvent[] {
  // Several reports can belong to one event; the set keeps each event object once, so it isn't
  // scored twice.
  const clanEvents = [...new Set(reports.map(({ event }) => event))].map((event): InPartyReportEvent => {
    // The event's own title stands in when its type can't be found.
    const { title = event.title, logoUrl, imageUrl } = byId(clan.eventTypes, event.clanEventTypeId) ?? {}
    return { id: event.id, eventType: 'clan', type: title, name: event.title, date: event.date, logoUrl, imageUrl }
  })
  const partyEvents = ledger.events.map((event): InPartyReportEvent => {
    const type = byId(ledger.eventTypes, event.partyEventTypeId)
    return { ...event, eventType: 'party', type: type?.title ?? '', imageUrl: type?.imageUrl }
  })
  // On the same day clan events come before party events, because the sort keeps their order.
  return [...clanEvents, ...partyEvents].toSorted((a, b) => b.date.localeCompare(a.date))
}

/** Until the party marks an event, the members in its clan report were there: the main ones, if it lists nobody. */
function attendanceOf({ party, attendance }: PartyLedger, reports: CountedReport[]): PartyLedger['attendance'] {
  const mainMembers = party.members.filter(({ isMain }) => isMain)
  const reported = reports.map(({ event, memberActivities }) => {
    // A report shows who was there but not who was on time, so nobody earns the in-time points
    // from it.
    const marks = { present: true, inTime: false, bonus: 0, penalty: 0 }
    const present = memberActivities.length > 0 ? memberActivities : mainMembers
    return [attendanceKey('clan', event.id), Object.fromEntries(present.map(({ userId }) => [userId, marks]))]
  })
  // The party's own marks come last and replace an event's entry as a whole. A member missing from
  // them is not filled in from the report.
  return { ...Object.fromEntries(reported), ...attendance }
}

/**
 * With 2 points for a clan event and 0.25 for being in time, a punctual member gets 2.25. Absence
 * earns 0, but bonus and penalty still apply, so an event can end below zero.
 */
function scoreAttendance(event: InPartyReportEvent, marks: MemberAttendance, rules: InPartyMemberTypeConfig) {
  const forPresence =
    event.eventType === 'clan' ? rules.clanEventsAttendance : rules.partyEventsAttendance?.[event.partyEventTypeId ?? 0]
  const earned = marks.present ? (forPresence ?? 0) + (marks.inTime ? (rules.inTimeAttendance ?? 0) : 0) : 0
  return { ...marks, eventId: event.id, eventType: event.eventType, points: earned + marks.bonus - marks.penalty }
}

/**
 * Shares are taken of all events in the split, not just those with marks for the member. At
 * thresholds of 90 and 80, nine of ten attended and eight of them in time reach both bonuses.
 * Testing count first avoids dividing by zero when there are no events.
 */
function regularityBonus(entries: InPartyAttendanceEntry[], eventCount: number, { bonuses }: InPartyMemberTypeConfig) {
  const present = entries.filter((entry) => entry.present)
  const reached = [
    { rule: bonuses?.alwaysPresent, count: present.length },
    { rule: bonuses?.alwaysInTime, count: present.filter((entry) => entry.inTime).length },
  ].filter(({ rule, count }) => count > 0 && (100 * count) / eventCount >= (rule?.threshold ?? 100))
  return sumBy(reached, ({ rule }) => rule?.bonus)
}

function scoreMembers(clan: Clan, { party, config, attendance }: PartyLedger, events: InPartyReportEvent[]) {
  return partyMembers(clan, party).map((member) => {
    const { userId, isMain } = member
    const rules = (isMain ? config.mainMembers : config.additionalMembers) ?? {}
    const attendanceDetails = events.flatMap((event) => {
      // A member without marks for an event gets no entry at all, while one marked absent gets an
      // entry, usually of 0 points.
      const marks = attendance[attendanceKey(event.eventType, event.id)]?.[userId]
      return marks ? [scoreAttendance(event, marks, rules)] : []
    })
    const attendancePoints = sumBy(attendanceDetails, ({ points }) => points)
    const bonusPoints = regularityBonus(attendanceDetails, events.length, rules)
    const boostScore = memberBoost(clan, member, null).score
    const partyBoostScore = memberBoost(clan, member, party.id).score
    const boostIgnored = config.ignoreBoostScoreFor?.includes(userId) ?? false
    const score = config.boostCalculationScope === 'PARTY' ? partyBoostScore : boostScore
    // The boost score works as a percentage, so 80 gives a factor of 0.8. Members on the ignore
    // list, or under rules that don't track it, keep their full points.
    const factor = rules.isToTrackBoostScore && !boostIgnored ? score / 100 : 1
    return {
      userId,
      isMain,
      nickname: member.nickname || (member.user?.nickname ?? ''),
      class: member.class,
      attendanceDetails,
      attendancePoints,
      bonusPoints,
      boostScore,
      partyBoostScore,
      boostIgnored,
      totalPoints: config.allEqually ? 1 : Math.max(attendancePoints * factor + bonusPoints, 0),
    }
  })
}

/**
 * A guest is paid what the clan's shared period gave them; until there is one, their gold is unknown. What a period in
 * the other currency gave them is no part of this drop.
 */
function listGuests(clan: Clan, party: StoredParty, reports: CountedReport[], currency: Currency): InPartyGuest[] {
  return clan.users.flatMap(({ id, nickname, class: characterClass }) => {
    // Only loans without a source party make someone a guest here; a member lent by another party
    // is not listed.
    const events = reports
      .filter(({ borrowedMembers }) => borrowedMembers.some((one) => one.userId === id && one.sourcePartyId === null))
      .map(({ event }) => ({ clanEventId: event.id, date: event.date, name: event.title }))
    if (events.length === 0) return []

    // Both end dates belong to the period. An event no period covers yet leaves undefined in the
    // list, which later makes the gold unknown.
    const periods = events.map(({ date }) =>
      periodsOf(clan).find(({ startDate, endDate }) => startDate <= date && date <= endDate),
    )
    // Two events in the same period are paid by one share, so each period is looked at once.
    const shares = [...new Set(periods)].map((period) => {
      if (period && period.currencyUnit !== currency) return 0
      // The period's report is searched by nickname within this party's row; no match counts as
      // unknown, not as 0.
      return byId(period?.report?.data ?? [], party.id)?.guests?.find((guest) => guest.nickname === nickname)?.gold
    })
    // One unknown share makes the whole sum unknown: 300 and 0 give 300, but 300 and undefined
    // give null.
    const gold = shares.includes(undefined) ? null : sumBy(shares, (share) => share)
    return [{ userId: id, nickname, class: characterClass, events, gold }]
  })
}

/** The guests are paid first, then the leaders' percentages, and the rest goes by points. */
export function splitInParty(clan: Clan, ledger: PartyLedger, drop: PartyPeriodInput): InPartyDropReport {
  const { party, config } = ledger
  // Dates are compared as text, with the first and last day included.
  const inRange = ({ date }: { date: string }) => drop.startDate <= date && date <= drop.endDate
  const reports = clanReportsOf(clan, party).filter(({ event }) => inRange(event))
  // listEvents returns the party events of all dates, so the range is applied again here. The
  // length of this list is also the base for the regularity bonuses.
  const eventsList = listEvents(clan, ledger, reports).filter(inRange)
  // The filled-in attendance goes into a copy, so assumed marks are not saved as if the party had
  // entered them.
  const members = scoreMembers(clan, { ...ledger, attendance: attendanceOf(ledger, reports) }, eventsList)
  const guests = listGuests(clan, party, reports, drop.currencyUnit)
  const guestsGold = sumBy(guests, ({ gold }) => gold)

  // If the guests' gold exceeds the drop, the members share 0 and not a negative amount.
  const pot = Math.max(drop.gold - guestsGold, 0)
  // The percentages are taken from what the guests leave, not from the full drop. Someone holding
  // both posts would get only the leader's share.
  const leaderCut = ({ userId }: { userId: number }) => {
    const percent =
      userId === party.partyLeaderId
        ? config.plPercentage
        : userId === party.partySubLeaderId
          ? config.pslPercentage
          : 0
    return (pot * (percent ?? 0)) / 100
  }
  const points = sumBy(members, ({ totalPoints }) => totalPoints)
  // Of 1000 gold with 200 for guests, 800 remain; 5% and 2% take 40 and 16, and 744 over 12 points
  // makes 62 a point. Without points the rate is 0 and only the leaders' cuts are paid.
  const goldPerPoint = points > 0 ? (pot - sumBy(members, leaderCut)) / points : 0
  // At that rate a leader with 3 points gets 186 plus 40, so 226. Rounding down means the payouts
  // never exceed the pot, though a few coins may be left over.
  const memberDrops = members.map((member) => ({
    ...member,
    goldEarned: Math.floor(member.totalPoints * goldPerPoint + leaderCut(member)),
  }))

  return {
    partyData: { dropSplitConfig: config, memberDrops, partyInfo: { title: party.title } },
    eventsList,
    guests,
    guestsGold,
    goldPerPoint,
    currencyUnit: drop.currencyUnit,
  }
}
