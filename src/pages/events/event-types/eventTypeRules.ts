/*
 * Converts event types and schedules to form strings and back, orders the list and decides whether
 * entries can be saved. One set of entries is split again on the way back, into the type and its
 * schedule.
 */
import type { ClanEventType, ClanEventTypeInput } from '@/api/records/event'
import type { EventTypeSchedule } from '@/api/records/setting'
import { optionalText } from '@/utils/text'

/**
 * Accepts '' as well, so `canSave` has to refuse an empty title itself.
 */
export const EVENT_TYPE_TITLE_PATTERN = /^[a-zA-Z0-9\s'-]*$/

export type EventTypeEntries = Record<'title' | 'description' | 'logoUrl' | 'imageUrl' | 'day' | 'time', string>

/**
 * Active types come first, then lower `order`, and the id settles ties.
 */
export const compareEventTypes = (a: ClanEventType, b: ClanEventType) =>
  Number(b.isActive) - Number(a.isActive) || a.order - b.order || a.id - b.id

export const toEntries = (type?: ClanEventType, schedule?: EventTypeSchedule): EventTypeEntries => ({
  title: type?.title ?? '',
  description: type?.description ?? '',
  logoUrl: type?.logoUrl ?? '',
  imageUrl: type?.imageUrl ?? '',
  day: schedule?.day ? String(schedule.day) : '',
  time: schedule?.time ?? '',
})

export function canSave({ title, logoUrl, imageUrl }: EventTypeEntries): boolean {
  // An empty address is allowed, but one made of blanks blocks the save.
  const isOnlyBlanks = (text: string) => text !== '' && text.trim() === ''
  return (
    title.trim() !== '' && EVENT_TYPE_TITLE_PATTERN.test(title) && !isOnlyBlanks(logoUrl) && !isOnlyBlanks(imageUrl)
  )
}

export const toTypeInput = (
  { title, description, logoUrl, imageUrl }: EventTypeEntries,
  stored?: ClanEventType,
): ClanEventTypeInput => ({
  title: title.trim(),
  description: optionalText(description.trim(), stored?.description),
  logoUrl: optionalText(logoUrl.trim(), stored?.logoUrl),
  imageUrl: optionalText(imageUrl.trim(), stored?.imageUrl),
})

/**
 * '5' becomes 5, and an empty day or time becomes undefined.
 */
export const toScheduleEntry = ({ day, time }: EventTypeEntries): EventTypeSchedule => ({
  day: day ? Number(day) : undefined,
  time: time || undefined,
})
