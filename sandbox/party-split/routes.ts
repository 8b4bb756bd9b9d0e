/*
 * Serves the HTTP endpoints for sharing a party's drops among its members, under one base path. A
 * request is resolved to the caller's clan and user, then to the ledger of that user's party,
 * which the handlers read or change in place. Changes go through editableLedger, which checks for
 * a leadership role first, while the GET handlers skip that check. The split itself is worked out
 * by splitInParty and sharePartyDrop, so the handlers mostly parse input and pass it on.
 */
import { Currency, LEADERSHIP_ROLES } from '@tarnwick/common'
import type {
  InPartyAttendanceUpdate,
  InPartyDropSplitConfig,
  PartyEventInput,
  PartyEventTypeInput,
  PartyPeriodInput,
} from '@/api/records/partySplit'
import { byId, insert, removeWhere } from '../core/collections'
import { createRoutes, done, found, paged, pathRecord, requireRole, type Call } from '../core/http'
import { partyOf } from '../core/roster'
import { ledgerOf, sharePartyDrop } from './data'
import { attendanceKey, splitInParty, type PartyLedger } from './report'

const BASE = '/in-party-drop-splitting'

export const partySplitRoutes = createRoutes()

/**
 * A caller without a party is stopped by found, so handlers using this can rely on having a
 * ledger.
 */
const ownLedger = ({ var: { clan, user } }: Call) => ledgerOf(clan, found(partyOf(clan, user.id)))

function editableLedger(c: Call): PartyLedger {
  requireRole(c, LEADERSHIP_ROLES)
  return ownLedger(c)
}

/**
 * Attendance is keyed by event and kept apart from the event list, so both must go together or the
 * ledger keeps attendance for an event it no longer has.
 */
function removeEvent(ledger: PartyLedger, id: number): void {
  removeWhere(ledger.events, (event) => event.id === id)
  delete ledger.attendance[attendanceKey('party', id)]
}

/**
 * The event type has to exist in this same ledger. The check runs before the caller inserts or
 * assigns anything, so a bad id changes nothing.
 */
async function eventInput(c: Call, ledger: PartyLedger): Promise<PartyEventInput> {
  const input = await c.req.json<PartyEventInput>()
  found(byId(ledger.eventTypes, input.partyEventTypeId))
  return input
}

partySplitRoutes.get(`${BASE}/report`, (c) => {
  const { start_date: startDate = '', end_date: endDate = '', gold, currency_unit: unit } = c.req.query()
  // Any unit other than adena, including none at all, counts as gold. A gold amount that is not a
  // number becomes 0: "1200" gives 1200, "abc" gives NaN and then 0.
  const currencyUnit = unit === Currency.ADENA ? Currency.ADENA : Currency.GOLD
  return c.json(splitInParty(c.var.clan, ownLedger(c), { startDate, endDate, gold: Number(gold) || 0, currencyUnit }))
})

partySplitRoutes.get(`${BASE}/party-periods`, (c) => {
  const { clan, user } = c.var
  const { partyId, isPublished } = c.req.query()
  // An unknown party id, or a caller without a party, gives an empty list here instead of an
  // error.
  const party = partyId ? byId(clan.parties, partyId) : partyOf(clan, user.id)
  const periods = party ? ledgerOf(clan, party).periods : []
  return c.json(paged(c, isPublished === 'true' ? periods.filter((period) => period.isPublished) : periods))
})

partySplitRoutes.post(`${BASE}/party-periods`, async (c) =>
  c.json(sharePartyDrop(c.var.clan, editableLedger(c), await c.req.json<PartyPeriodInput>())),
)

partySplitRoutes.delete(`${BASE}/party-periods/:id`, (c) => {
  const { periods } = editableLedger(c)
  const period = pathRecord(c, periods)
  removeWhere(periods, (other) => other === period)
  return done(c)
})

partySplitRoutes.put(`${BASE}/config`, async (c) => {
  editableLedger(c).config = await c.req.json<InPartyDropSplitConfig>()
  return done(c)
})

partySplitRoutes.post(`${BASE}/attendance`, async (c) => {
  const { eventType, eventId, members } = await c.req.json<InPartyAttendanceUpdate>()
  // The sent list replaces the event's earlier attendance and is not merged with it.
  editableLedger(c).attendance[attendanceKey(eventType, eventId)] = members
  return done(c)
})

partySplitRoutes.post(`${BASE}/party-events`, async (c) => {
  const ledger = editableLedger(c)
  return c.json(insert(ledger.events, await eventInput(c, ledger)))
})

partySplitRoutes.put(`${BASE}/party-events/:id`, async (c) => {
  const ledger = editableLedger(c)
  return c.json(Object.assign(pathRecord(c, ledger.events), await eventInput(c, ledger)))
})

partySplitRoutes.delete(`${BASE}/party-events/:id`, (c) => {
  const ledger = editableLedger(c)
  removeEvent(ledger, pathRecord(c, ledger.events).id)
  return done(c)
})

partySplitRoutes.get(`${BASE}/party-event-types`, (c) => {
  const party = partyOf(c.var.clan, c.var.user.id)
  return c.json(party ? ledgerOf(c.var.clan, party).eventTypes : [])
})

partySplitRoutes.post(`${BASE}/party-event-types`, async (c) => {
  const { title, imageUrl } = await c.req.json<PartyEventTypeInput>()
  return c.json(insert(editableLedger(c).eventTypes, { title, imageUrl }))
})

partySplitRoutes.delete(`${BASE}/party-event-types/:id`, (c) => {
  const ledger = editableLedger(c)
  const { id } = pathRecord(c, ledger.eventTypes)
  removeWhere(ledger.eventTypes, (type) => type.id === id)
  // filter makes a new array, so removeEvent can shrink ledger.events without the loop skipping
  // any event.
  for (const event of ledger.events.filter(({ partyEventTypeId }) => partyEventTypeId === id))
    removeEvent(ledger, event.id)
  return done(c)
})
