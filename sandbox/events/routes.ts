import type { ClanEvent } from '@/api/records/event'
import { byId } from '../core/collections'
import { createRoutes, paged, queryList, withinDates } from '../core/http'
import type { Clan, StoredEvent } from '../core/model'

const presentEvent = (clan: Clan, event: StoredEvent): ClanEvent => ({
  ...event,
  type: byId(clan.eventTypes, event.clanEventTypeId),
})

export const eventRoutes = createRoutes()

eventRoutes.get('/clan-events/types', (c) => c.json({ data: c.var.clan.eventTypes }))

eventRoutes.get('/clan-events', (c) => {
  const typeIds = queryList(c, 'typeId').map(Number)
  const rows = c.var.clan.events
    .filter((event) => withinDates(c, event.date) && (!typeIds.length || typeIds.includes(event.clanEventTypeId)))
    .toSorted((a, b) => (a.date + a.time).localeCompare(b.date + b.time))
    .map((event) => presentEvent(c.var.clan, event))
  return c.json(paged(c, c.req.query('order') === 'desc' ? rows.toReversed() : rows))
})
