import type { ReminderInput, ReminderSchedule } from '@/api/records/telegram'
import { check } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { hasHttpProtocol } from '@/utils/validators'

/** In the order of the weekday numbers. */
const DAY_CODES = ['mo', 'tu', 'we', 'th', 'fr', 'sa', 'su'] as const

export const DEFAULT_REMINDER: ReminderInput = {
  hour: 12,
  minute: 0,
  pinMessage: false,
  unpinAfterEvent: true,
  template: '',
  imageUrl: null,
}

export const IMAGE_URL_MAX_LENGTH = 512

export const REMINDER_VARIABLES = [
  { name: 'eventTitle', sample: 'Antharas' },
  { name: 'eventTime', sample: '19:00' },
  { name: 'eventDate', sample: '2026-01-01' },
  { name: 'eventType', sample: 'ANTHARAS' },
] as const

export const withSampleValues = (template: string) =>
  REMINDER_VARIABLES.reduce((text, { name, sample }) => text.replaceAll(`{${name}}`, sample), template)

export const timeOf = ({ hour, minute }: ReminderInput) =>
  [hour, minute].map((part) => String(part).padStart(2, '0')).join(':')

export const reminderOn = (schedules: ReminderSchedule[], weekday: number) =>
  schedules.findLast((schedule) => schedule.weekday === weekday)

/** Monday to Sunday. A reminder without a text posts nothing, so its day is not set. */
export function weekOverview(schedules: ReminderSchedule[]) {
  return DAY_CODES.map((code, weekday) => {
    const reminder = reminderOn(schedules, weekday)
    const time = reminder?.template.trim() ? timeOf(reminder) : undefined
    return { weekday, nameKey: `common.datepicker.days.${code}` as const, isSet: Boolean(time), time: time ?? '—' }
  })
}

/** Broken by just the links that their field calls wrong, so that field shows the message. */
export const reminderSchema: FormSchema<ReminderInput> = {
  imageUrl: [check((link) => !link || hasHttpProtocol(link), 'common.file_uploader.link_invalid')],
}

/**
 * The reminder as its fields show it. Without a pin "unpin" is stored as off, whatever its switch says, so the switch
 * then keeps the value that it has.
 */
export const toFields = (stored: ReminderInput, unpinAfterEvent = stored.unpinAfterEvent): ReminderInput =>
  stored.pinMessage ? stored : { ...stored, unpinAfterEvent }

/** The reminder as it is sent: only a pinned post can be unpinned. */
export function toSent({
  hour,
  minute,
  pinMessage,
  unpinAfterEvent,
  template,
  imageUrl,
}: ReminderInput): ReminderInput {
  return {
    hour,
    minute,
    pinMessage,
    unpinAfterEvent: pinMessage && unpinAfterEvent,
    template,
    imageUrl: imageUrl || null,
  }
}

export const hasChanges = (draft: ReminderInput, stored: ReminderInput) =>
  JSON.stringify(toSent(draft)) !== JSON.stringify(toSent(stored))
