/*
 * Keeps one ledger per party for splitting its own drop, and stores the periods it shares.
 * ledgerOf builds a ledger on first use with plain default rules; in a demo clan, a party with old
 * enough reports also gets events, attendance and two shared periods. The seeding order matters,
 * because sharePartyDrop freezes the split as the rules and marks stand at that moment.
 */
import type { InPartyMemberTypeConfig, PartyPeriod, PartyPeriodInput } from '@/api/records/partySplit'
import { insert, nextId, seededRandom } from '../core/collections'
import type { Clan, StoredParty } from '../core/model'
import { iconPicture } from '../core/pictures'
import { slice } from '../core/slice'
import { dayFromToday } from '../core/time'
import { isDemo } from '../seed/clans'
import { attendanceKey, clanReportsOf, splitInParty, type PartyLedger } from './report'

/**
 * Thresholds are percentages of the events in a split: with ten events, nine attended earn the
 * first bonus and eight in time the second.
 */
const memberRules = (points: number): InPartyMemberTypeConfig => ({
  isToTrackBoostScore: false,
  clanEventsAttendance: points,
  inTimeAttendance: 0.25,
  bonuses: { alwaysPresent: { threshold: 90, bonus: 2 }, alwaysInTime: { threshold: 80, bonus: 1 } },
})

/** Stores the split as it stands now, and keeps the latest period first. */
export function sharePartyDrop(clan: Clan, ledger: PartyLedger, drop: PartyPeriodInput): PartyPeriod {
  // The split carries the ledger's own config object, so without the clone a later change of rules
  // would alter a report already shared.
  const report = structuredClone(splitInParty(clan, ledger, drop))
  const period = insert(ledger.periods, { ...drop, isPublished: true, report })
  ledger.periods.sort((a, b) => b.endDate.localeCompare(a.endDate))
  return period
}

function seedDemo(clan: Clan, ledger: PartyLedger): void {
  // These are the ledger's own objects, so the assignments below change the ledger directly.
  const { party, config, eventTypes, events } = ledger
  insert(eventTypes, { title: 'Dragon Valley', imageUrl: iconPicture('dragon-head', 15) })
  insert(eventTypes, { title: 'Ice Palace', imageUrl: iconPicture('snowflake-2', 200) })
  config.plPercentage = 5
  config.pslPercentage = 2
  // Picks the seventh member, or nobody in a smaller party.
  config.ignoreBoostScoreFor = party.members.slice(6, 7).map(({ userId }) => userId)
  config.mainMembers = { ...memberRules(2), isToTrackBoostScore: true, partyEventsAttendance: { 1: 1, 2: 1.5 } }
  config.additionalMembers = { ...memberRules(1), partyEventsAttendance: { 1: 0.5, 2: 0.75 } }

  // Types alternate 1, 2, 1, 2, matching the keys of the attendance rules above. The event 33 days
  // back falls in the first shared period and those 24 and 17 days back in the second; the later
  // ones stay unshared.
  for (const [index, daysAgo] of [33, 24, 17, 9].entries()) {
    insert(events, { date: dayFromToday(-daysAgo), time: '20:00', partyEventTypeId: 1 + (index % 2) })
  }
  // The two kinds of event are numbered apart: this one shares its id with the party's latest clan event.
  const clanEventIds = clanReportsOf(clan, party).map(({ event }) => event.id)
  // Takes the last clan event id that is not below the next free one, so it can't repeat an
  // earlier party event. If the next is 5 and the clan ids are 3, 8 and 9, it is 9; with only 3,
  // it is 5.
  const id = clanEventIds.findLast((candidate) => candidate >= nextId(events)) ?? nextId(events)
  events.push({ id, date: dayFromToday(-2), time: '21:30', partyEventTypeId: 1 })

  // Seeded by the party's id, so the same draws come back each time.
  const random = seededRandom(party.id)
  const mark = (key: string, came: (member: StoredParty['members'][number]) => boolean) => {
    const marks = party.members.map((member) => {
      const present = came(member)
      // A number for punctuality is drawn only for members who came, so changing who is present
      // shifts all later draws.
      return [member.userId, { present, inTime: present && random(1, 100) <= 82, bonus: 0, penalty: 0 }] as const
    })
    ledger.attendance[key] = Object.fromEntries(marks)
  }
  // A clan report that lists nobody is left unmarked, and the split falls back on its own rule for
  // such events.
  for (const { event, memberActivities } of clanReportsOf(clan, party)) {
    if (memberActivities.length > 0)
      mark(attendanceKey('clan', event.id), ({ userId }) => memberActivities.some((row) => row.userId === userId))
  }
  // Main members turn up about 88 times in 100, the others about half the time.
  for (const event of events)
    mark(attendanceKey('party', event.id), ({ isMain }) => random(1, 100) <= (isMain ? 88 : 50))

  // Negative numbers are days back. Both calls come after the attendance above, or the frozen
  // reports would miss those marks.
  const days = (from: number, to: number) => ({ startDate: dayFromToday(from), endDate: dayFromToday(to) })
  sharePartyDrop(clan, ledger, { ...days(-42, -29), gold: 140_000_000, currencyUnit: 'ADENA' })
  sharePartyDrop(clan, ledger, { ...days(-28, -14), gold: 260_000, currencyUnit: 'GOLD' })
}

/**
 * Nested by clan and then by party, so events, marks and periods are not shared between ledgers.
 */
const ledgersOf = slice((clan: Clan) =>
  slice((party: StoredParty) => {
    const ledger: PartyLedger = {
      party,
      config: { allEqually: false, mainMembers: memberRules(1), additionalMembers: memberRules(0.5) },
      eventTypes: [],
      events: [],
      attendance: {},
      periods: [],
    }
    // The demo needs a report older than fourteen days, as its shared periods end there.
    const hasPast = clanReportsOf(clan, party).some(({ event }) => event.date < dayFromToday(-14))
    if (isDemo(clan) && hasPast) seedDemo(clan, ledger)
    return ledger
  }),
)

export const ledgerOf = (clan: Clan, party: StoredParty) => ledgersOf(clan)(party)
