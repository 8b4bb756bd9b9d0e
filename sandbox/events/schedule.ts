import { SettingType } from '@tarnwick/common'
import { addDays, format, getISODay } from 'date-fns'
import { type EventTypeSchedule, findSetting } from '@/api/records/setting'
import { areEqual } from '@/utils/records'
import { insert } from '../core/collections'
import type { Call } from '../core/http'
import type { Clan } from '../core/model'
import { toDay } from '../core/time'

export const scheduleOf = (clan: Clan): Record<string, EventTypeSchedule> =>
  findSetting(clan.settings, SettingType.EVENTS_CREATE_SCHEDULE)?.meta?.schedule ?? {}

/**
 * Writes down the next event of every active type whose day or time was changed from `earlier`. The other types have
 * theirs, or somebody has deleted it.
 */
export function writeScheduledEvents({ world, clan }: Call['var'], earlier: Record<string, EventTypeSchedule>): void {
  const now = world.now()
  const schedule = scheduleOf(clan)
  for (const { id, title, isActive } of clan.eventTypes) {
    const { day, time = '20:00' } = schedule[id] ?? {}
    if (!day || !isActive || areEqual(schedule[id], earlier[id])) continue
    const daysAhead = (day - getISODay(now) + 7) % 7
    const isOver = daysAhead === 0 && time <= format(now, 'HH:mm')
    const date = toDay(addDays(now, isOver ? 7 : daysAhead))
    if (!clan.events.some((event) => event.clanEventTypeId === id && event.date === date))
      insert(clan.events, { title, clanEventTypeId: id, date, time })
  }
}
