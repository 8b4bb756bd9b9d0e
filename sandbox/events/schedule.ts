import { SettingType } from '@tarnwick/common'
import { addDays, format, getISODay } from 'date-fns'
import { findSetting } from '@/api/records/setting'
import { insert } from '../core/collections'
import type { Call } from '../core/http'
import type { Clan, StoredEvent } from '../core/model'
import { slice } from '../core/slice'
import { toDay } from '../core/time'

/** As they were before somebody deleted or moved them: the schedule doesn't fill their days again. */
export const withdrawnEventsOf = slice((_clan: Clan): StoredEvent[] => [])

/** Writes down the next event of every active type that has a weekday. */
export function writeScheduledEvents({ world, clan }: Call['var']): void {
  const schedule = findSetting(clan.settings, SettingType.EVENTS_CREATE_SCHEDULE)?.meta.schedule ?? {}
  const now = world.now()
  for (const { id, title, isActive } of clan.eventTypes) {
    const { day, time = '20:00' } = schedule[id] ?? {}
    if (!day || !isActive) continue
    const daysAhead = (day - getISODay(now) + 7) % 7
    const isOver = daysAhead === 0 && time <= format(now, 'HH:mm')
    const date = toDay(addDays(now, isOver ? 7 : daysAhead))
    const known = [...clan.events, ...withdrawnEventsOf(clan)]
    if (!known.some((event) => event.clanEventTypeId === id && event.date === date))
      insert(clan.events, { title, clanEventTypeId: id, date, time })
  }
}
