/*
 * Serves a clan's calendar of events: lists and single reads for members, and create, edit and
 * delete for the leadership roles. Writes go through readEvent, which validates the body before
 * anything is stored, and each answer that carries an event is shaped by presentEvent. All
 * handlers work on the live arrays of the caller's clan, so a change shows in the next read.
 */
import { CLAN_LEADERSHIP_ROLES, ErrorCode } from '@tarnwick/common'
import type { ClanEvent, ClanEventInput } from '@/api/records/event'
import { byId, insert, removeWhere } from '../core/collections'
import {
  type Call,
  createRoutes,
  done,
  found,
  paged,
  pathRecord,
  queryList,
  refuse,
  requireRole,
  withinDates,
} from '../core/http'
import type { Clan, StoredEvent } from '../core/model'
import { toDay } from '../core/time'
import { removeDivision } from './divisionRoutes'
import { divisionsOf, presentDivision, presentEvent } from './present'

/**
 * Sorts a copy, leaving the stored order alone. Date and time are compared as one string, which is
 * chronological only while both are zero-padded: 09:00 sorts before 20:00, but 9:00 would sort
 * after it.
 */
const inOrder = (clan: Clan) => clan.events.toSorted((a, b) => (a.date + a.time).localeCompare(b.date + b.time))

async function readEvent(c: Call, edited?: StoredEvent): Promise<ClanEventInput> {
  const { title, clanEventTypeId, date, time } = await c.req.json<ClanEventInput>()
  const { events, eventTypes } = c.var.clan
  found(byId(eventTypes, clanEventTypeId))
  // A type may occur once per date. The edited event is left out by identity, so a PUT can keep
  // its own type and date; on a POST `edited` is undefined and each stored event counts.
  if (events.some((other) => other !== edited && other.clanEventTypeId === clanEventTypeId && other.date === date))
    refuse(409, ErrorCode.CLAN_EVENT_ALREADY_EXISTS)
  return { title, clanEventTypeId, date, time }
}

export const eventRoutes = createRoutes()

eventRoutes.get('/clan-events', (c) => {
  const typeIds = queryList(c, 'typeId').map(Number)
  const rows = inOrder(c.var.clan)
    .filter((event) => withinDates(c, event.date) && (!typeIds.length || typeIds.includes(event.clanEventTypeId)))
    .map((event) => presentEvent(c.var.clan, event))
  return c.json(paged(c, c.req.query('order') === 'desc' ? rows.toReversed() : rows))
})

eventRoutes.get('/clan-events/nearest', (c) => {
  const today = toDay(c.var.world.now())
  // Relies on the ascending order to make the first match the nearest. Only the day is compared,
  // so an event from earlier today still wins over tomorrow's.
  const event = inOrder(c.var.clan).find(({ date }) => date >= today)
  return event ? c.json(presentEvent(c.var.clan, event)) : c.body('')
})

eventRoutes.get('/clan-events/:id', (c) => {
  const { clan } = c.var
  const event = pathRecord(c, clan.events)
  const divisions = divisionsOf(clan, event.id).map((division) => presentDivision(c, division))
  return c.json<ClanEvent>({ ...presentEvent(clan, event), divisions })
})

eventRoutes.post('/clan-events', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  return c.json(presentEvent(c.var.clan, insert(c.var.clan.events, await readEvent(c))), 201)
})

eventRoutes.put('/clan-events/:id', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const event = pathRecord(c, c.var.clan.events)
  return c.json(presentEvent(c.var.clan, Object.assign(event, await readEvent(c, event))))
})

eventRoutes.delete('/clan-events/:id', (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { clan } = c.var
  const event = pathRecord(c, clan.events)
  // divisionsOf returns a fresh filtered array, so the loop keeps its place even as divisions are
  // taken out of the clan.
  for (const division of divisionsOf(clan, event.id)) removeDivision(clan, division)
  removeWhere(clan.events, (other) => other === event)
  return done(c)
})
