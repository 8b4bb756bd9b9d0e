/*
 * Fills a clan with event types and with events running from six weeks back to next week. Past
 * events get divisions, placed parties and battle reports with invented figures, while the very
 * next one gets its line-up and skill charges only. Dates count from today and the report figures
 * are seeded by report id. The clan's parties must be in place before seedEvents runs, since they
 * are what gets placed.
 */
import { ActivityReportStatus, DivisionTier } from '@tarnwick/common'
import { addDays, getISODay } from 'date-fns'
import type { EventTypeSchedule } from '@/api/records/setting'
import { cycle, insert, seededRandom, sumBy } from '../core/collections'
import type { Clan, StoredEvent, StoredParty, StoredReport } from '../core/model'
import { bannerPicture, BATTLE_HEADING, iconPicture, tablePicture } from '../core/pictures'
import { placeParty } from '../core/reports'
import { dayFromToday } from '../core/time'

const PAST_WEEKS = 6

/** Each type comes weekly, next in `inDays`. None falls on today, so the demo is the same at any hour. */
const TYPES = [
  { title: 'Castle Siege', glyph: 'castle', hue: 215, inDays: 1, time: '20:00', about: 'Take or hold the castle.' },
  {
    title: 'Epic Boss',
    glyph: 'dragon-head',
    hue: 5,
    inDays: 3,
    time: '21:00',
    about: 'The raid and the fight over it.',
  },
  { title: 'Territory War', glyph: 'flying-flag', hue: 150, inDays: 4, time: '20:00', about: 'Carry the wards home.' },
  { title: 'Fortress Raid', glyph: 'stone-tower', hue: 275, inDays: 6, time: '19:30', about: 'A short evening siege.' },
]

/**
 * Keys are the event type ids that seedEvents gives out, index plus one. Days are ISO weekdays, 1
 * for Monday to 7 for Sunday: on a Friday, a type due in 3 days gets 1.
 */
export const seedSchedule = (): Record<string, EventTypeSchedule> =>
  Object.fromEntries(
    TYPES.map(({ inDays, time }, index) => [index + 1, { day: getISODay(addDays(Date.now(), inDays)), time }]),
  )

function fillReport(report: StoredReport, party: StoredParty, againstBoss: boolean): void {
  const random = seededRandom(report.id * 7919)
  // Strength runs from 1.5 down to 0.7 by party id: party 6 gives 1.5 - 0.2 = 1.3, and its fifth
  // member then weighs 1.3 * 0.2 = 0.26.
  const strength = 1.5 - (party.id % 5) * 0.2
  // Only main members can attend, and one whose draw is 0 stays away.
  const present = party.members.filter((member) => member.isMain && random(0, 9) > 0)
  report.memberActivities = present.map((member, slot) => {
    // A setup lists its damage dealers first.
    const weight = strength * (slot < 4 ? 1 : 0.2)
    // One party brings a friend from outside the clan to raids: a line with a name and no user.
    const isOutsider = againstBoss && party.id === 9 && slot === 0
    // Row ids build on the report id, so slot 3 of report 12 is 123. They stay distinct across
    // reports while a report has at most ten rows.
    return {
      id: report.id * 10 + slot,
      userId: isOutsider ? null : member.userId,
      rawName: isOutsider ? 'Wayfarer' : member.nickname,
      kills: Math.round(random(2, 18) * weight),
      deaths: random(1, 8),
      pvpDamage: Math.round(random(60_000, 320_000) * weight),
      pveDamage: againstBoss ? Math.round(random(100_000, 500_000) * weight * (party.partyTypeId === 4 ? 4 : 1)) : 0,
    }
  })
  // Totals are summed from the rows, so the report agrees with its members' figures.
  for (const figure of ['kills', 'deaths', 'pvpDamage', 'pveDamage'] as const) {
    report[figure] = sumBy(report.memberActivities, (row) => row[figure])
  }
  report.points = present.length
  report.bonus = report.id % 17 === 0 ? 1 : 0
  report.penalty = report.id % 29 === 0 ? 1 : 0
  const lines = report.memberActivities.map((row) => [row.rawName ?? '', row.kills, row.deaths, row.pvpDamage])
  report.screenshot = tablePicture(`report-${party.shortName}-${report.id}`, report.id, BATTLE_HEADING, lines)
}

function placeParties(clan: Clan, event: StoredEvent, parties: StoredParty[]): [StoredReport, StoredParty][] {
  const tiers = [DivisionTier.DIVISION_1, DivisionTier.DIVISION_2]
  return tiers.flatMap((tier, index) => {
    // The first six parties form the first division and the next six the second; any beyond twelve
    // are not placed. Ten parties split into 6 and 4, and a tier with no parties creates no
    // division.
    const placed = parties.slice(index * 6, (index + 1) * 6)
    if (placed.length === 0) return []
    const division = insert(clan.divisions, { clanEventId: event.id, division: tier })
    return placed.map((party): [StoredReport, StoredParty] => [placeParty(clan, division.id, party.id), party])
  })
}

/**
 * Inactive parties appear only in events more than 20 days old. Parties 1 and 2 attend every time,
 * while the others miss each event where their id and the event's add up to a multiple of 6: party
 * 4 misses event 8.
 */
function seedPastEvent(clan: Clan, event: StoredEvent, daysAgo: number): void {
  const attending = clan.parties.filter(
    (party) => (party.isActive || daysAgo > 20) && (party.id <= 2 || (party.id + event.id) % 6 !== 0),
  )
  for (const [report, party] of placeParties(clan, event, attending)) {
    // The last two events are still being reported and reviewed.
    const inReview = ['APPROVED', 'PENDING', 'FILLED', 'FILLED', 'APPROVED', 'REJECTED'] as const
    report.status = daysAgo > 3 ? ActivityReportStatus.APPROVED : cycle(inReview, party.id + (daysAgo > 1 ? 1 : 0))
    // A pending report stays without figures. Type 2 is the epic boss, the second entry in TYPES,
    // and only there do members get PvE damage.
    if (report.status !== ActivityReportStatus.PENDING) fillReport(report, party, event.clanEventTypeId === 2)
  }
}

export function seedEvents(clan: Clan, typeCount = TYPES.length): void {
  const types = TYPES.slice(0, typeCount)
  clan.eventTypes = types.map(({ title, about, glyph, hue }, index) => ({
    id: index + 1,
    title,
    description: about,
    logoUrl: iconPicture(glyph, hue),
    imageUrl: bannerPicture(glyph, hue),
    isActive: true,
    order: index + 1,
  }))

  const pastWeeks = Array.from({ length: PAST_WEEKS }, (_, index) => -index - 1)
  // Week 0 comes first so that the first event inserted, id 1, is tomorrow's siege, which the
  // check below relies on. With the first type, week -1 gives -7 + 1, six days ago.
  for (const week of [0, 1, ...pastWeeks]) {
    types.forEach(({ title, inDays, time }, index) => {
      const days = week * 7 + inDays
      const event = insert(clan.events, { title, time, date: dayFromToday(days), clanEventTypeId: index + 1 })
      if (days < 0) seedPastEvent(clan, event, -days)
      else if (event.id === 1) seedNextEvent(clan, event)
    })
  }
}

/** Tomorrow's siege is already divided, and its parties have stated their clan skills. */
function seedNextEvent(clan: Clan, event: StoredEvent): void {
  for (const [report, party] of placeParties(clan, event, clan.parties.slice(0, 10))) {
    // Each skill gets its own usedAt list, so using one does not mark the others. Counts vary with
    // the party id: party 5 has 5 % 2 = 1 SUBLIM and 1 + 5 % 3 = 3 MASS_CLEANSE.
    const charges = (count: number) => ({ count, usedAt: [] })
    report.skills = {
      NOISE: charges(2),
      DOD: charges(1),
      SUBLIM: charges(party.id % 2),
      FOE: charges(1),
      MASS_CLEANSE: charges(1 + (party.id % 3)),
    }
  }
}
