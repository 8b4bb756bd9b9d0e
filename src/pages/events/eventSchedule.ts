import type { TFunction } from 'i18next'
import type { EventTypeSchedule } from '@/api/records/setting'

/** A schedule's `day` counts these from 1. */
export const SCHEDULE_DAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const

/** "Friday · 20:00". Without a day there is no schedule, whatever the time. */
export function formatEventSchedule(schedule: EventTypeSchedule | undefined, t: TFunction): string | undefined {
  const day = schedule?.day ? SCHEDULE_DAYS[schedule.day - 1] : undefined
  if (!day) return undefined
  const weekday = t(`settings.schedule.days.${day}`)
  return schedule?.time ? `${weekday} · ${schedule.time}` : weekday
}
