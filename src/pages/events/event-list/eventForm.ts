/*
 * Defines the event form's values and rules, and converts between them and the API's records. Both
 * the modal and the save mutation rely on these conversions.
 */
import type { ClanEvent, ClanEventInput } from '@/api/records/event'
import { required, trimmed } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { parseDate, toIsoDate } from '@/utils/dates'

export interface EventFormValues {
  title: string
  typeId: string
  date: Date | null
  time: string
}

export const EVENT_FORM_RULES: FormSchema<EventFormValues> = {
  title: [trimmed(required())],
  typeId: [required()],
  date: [required()],
  time: [required()],
}

/**
 * Gives a complete set of values even without an event. A type id of 7 becomes '7', as the select
 * works with strings.
 */
export const toFormValues = (event?: ClanEvent): EventFormValues => ({
  title: event?.title ?? '',
  typeId: event?.clanEventTypeId ? String(event.clanEventTypeId) : '',
  date: parseDate(event?.date),
  time: event?.time ?? '',
})

/**
 * Expects values that passed the rules, since an empty typeId would turn into 0.
 */
export const toEventInput = ({ title, typeId, date, time }: EventFormValues): ClanEventInput => ({
  title,
  clanEventTypeId: Number(typeId),
  date: toIsoDate(date),
  time,
})
