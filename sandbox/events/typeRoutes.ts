/*
 * Lets the leadership roles maintain the list of event types that clan events refer to by id, and
 * lets members read it. Deleting depends on use: a type with events is switched to inactive and
 * stays in the list, and an unused one is removed.
 */
import { CLAN_LEADERSHIP_ROLES } from '@tarnwick/common'
import type { ClanEventTypeInput } from '@/api/records/event'
import { insert, nextId, removeWhere } from '../core/collections'
import { createRoutes, done, pathRecord, requireRole } from '../core/http'

export const eventTypeRoutes = createRoutes()

eventTypeRoutes.get('/clan-events/types', (c) => c.json({ data: c.var.clan.eventTypes }))

eventTypeRoutes.post('/clan-events/types', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { eventTypes } = c.var.clan
  const input = await c.req.json<ClanEventTypeInput>()
  // Spread before the input, so a field sent in the body wins, even `isActive: false`. Without an
  // `order` in the body, the type takes the next id as its order.
  const defaults = { description: '', logoUrl: '', imageUrl: '', isActive: true, order: nextId(eventTypes) }
  return c.json(insert(eventTypes, { ...defaults, ...input }), 201)
})

eventTypeRoutes.put('/clan-events/types/:id', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  return c.json(Object.assign(pathRecord(c, c.var.clan.eventTypes), await c.req.json<Partial<ClanEventTypeInput>>()))
})

eventTypeRoutes.delete('/clan-events/types/:id', (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { eventTypes, events } = c.var.clan
  const type = pathRecord(c, eventTypes)
  // Past events keep their type, so one that is in use is only hidden.
  if (events.some((event) => event.clanEventTypeId === type.id)) type.isActive = false
  else removeWhere(eventTypes, (other) => other === type)
  return done(c)
})
