/*
 * Checks the page's pure helpers without rendering anything: table columns, member order, type
 * filter, attendance, event type rules and the configuration's round trip. Two small factories
 * build events and members, and each test overrides just the fields it depends on.
 */
import { expect, test } from 'vitest'
import type { InPartyMemberDrop, InPartyReportEvent } from '@/api/records/partySplit'
import { validateValues } from '@/components/form/schema'
import { attendanceUpdate, attendanceValues } from './attendance/attendanceForm'
import { configToValues, valuesToConfig } from './config/configForm'
import { partyEventRules, toPartyEventValues } from './events/partyEventForm'
import { endsMainMembers, eventTypeOptions, mainMembersFirst, withPlaceholders } from './report'

/**
 * The fixed id matters: two events built here differ only in the overridden fields, so a clan and
 * a party event share id 7.
 */
const event = (fields: Partial<InPartyReportEvent> = {}): InPartyReportEvent => ({
  id: 7,
  eventType: 'clan',
  type: 'Siege',
  date: '2025-03-05',
  ...fields,
})
const member = (userId: number, isMain = true): InPartyMemberDrop => ({ userId, nickname: `M${userId}`, isMain })

// The summary takes 760 px with the boost column and 640 without it, so at 1500 px two events are
// filled up to 11 or 13 columns. The count includes the real events: narrow areas still get 7, and
// 20 events stay 20 with no placeholder added.
test.each([
  [0, true, 0, 7],
  [1000, false, 0, 7],
  [1500, true, 2, 11],
  [1500, false, 2, 13],
  [1500, true, 20, 20],
])('%i px, boost column %s, %i events: %i event columns', (width, boostTracked, events, columns) => {
  expect(
    withPlaceholders(
      Array.from({ length: events }, () => event()),
      width,
      boostTracked,
    ),
  ).toHaveLength(columns)
})

// Members 3 and 2 keep their given order ahead of member 1. Only row 2 is a main member directly
// followed by an additional one; a lone main member has no next row, so it draws no line.
test('main members come first, and the line is drawn only where additional ones follow', () => {
  const rows = mainMembersFirst([member(1, false), member(3), member(2)])
  expect(rows.map(({ userId }, index) => [userId, endsMainMembers(rows, index)])).toEqual([
    [3, false],
    [2, true],
    [1, false],
  ])
  expect(endsMainMembers([member(1)], 0)).toBe(false)
})

// The second event repeats 'Siege', so it is dropped together with its picture 'b', and the event
// with an empty type yields no option.
test('the filter offers each named type once, with its first picture', () => {
  const options = eventTypeOptions([event({ imageUrl: 'a' }), event({ logoUrl: 'b' }), event({ type: '' })])
  expect(options).toMatchObject([{ value: 'Siege', avatar: { src: 'a' } }])
})

// The stored mark belongs to the party event, so the clan event with the same id falls back to
// absent and zeros. The bonus arrives as the text '0.50' and leaves as the number 0.5.
test('a clan event and a party event with one id keep their own attendance', () => {
  const members = [
    {
      ...member(4),
      attendanceDetails: [{ eventId: 7, eventType: 'party' as const, present: true, inTime: false, bonus: '0.50' }],
    },
  ]
  const sent = (shown: InPartyReportEvent) => attendanceUpdate(shown, attendanceValues(members, shown)).members
  expect(sent(event({ eventType: 'party' }))).toEqual({ 4: { present: true, inTime: false, bonus: 0.5, penalty: 0 } })
  expect(sent(event())).toEqual({ 4: { present: false, inTime: false, bonus: 0, penalty: 0 } })
})

// Type 1 is missing from the list but belongs to the edited event, type 2 is listed, and type 3 is
// neither, so only the last one fails.
test('a party event may keep its deleted type, but takes no other one that is gone', () => {
  const edited = event({ eventType: 'party', partyEventTypeId: 1, time: '20:00' })
  const rules = partyEventRules([{ id: 2, title: 'Arena', imageUrl: '' }], edited)
  const errorsFor = (partyEventTypeId: string) =>
    validateValues(rules, { ...toPartyEventValues(edited), partyEventTypeId })
  expect(['1', '2', '3'].map(errorsFor)).toEqual([{}, {}, { partyEventTypeId: 'Required field' }])
})

// `rounding` and `legacy` pass through because both conversions spread what they receive. The
// missing percentages become 0 on the way out, while the scope and the empty list are filled in on
// the way in.
test('a sparse configuration is saved with its defaults and its unknown fields', () => {
  const config = { rounding: 'down', mainMembers: { inTimeAttendance: 1, legacy: true } }
  expect(valuesToConfig(configToValues(config))).toMatchObject({
    ...config,
    plPercentage: 0,
    pslPercentage: 0,
    boostCalculationScope: 'CLAN',
    ignoreBoostScoreFor: [],
  })
})
