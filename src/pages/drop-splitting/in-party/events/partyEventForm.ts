import type { InPartyReportEvent, PartyEventInput, PartyEventType } from '@/api/records/partySplit'
import { check, required } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { parseDate, toDay, toIsoDate } from '@/utils/dates'

export interface PartyEventValues {
  partyEventTypeId: string
  date: Date | null
  time: string
}

/**
 * A type can be deleted while it is chosen; `types` are those that there are, once they are known. The event itself may
 * keep a deleted one.
 */
export const partyEventRules = (
  types: readonly PartyEventType[] | undefined,
  event: InPartyReportEvent | undefined,
): FormSchema<PartyEventValues> => ({
  partyEventTypeId: [
    required(),
    check(
      (chosen) => !types || [event?.partyEventTypeId, ...types.map(({ id }) => id)].includes(Number(chosen)),
      'common.validation.required',
    ),
  ],
  date: [required()],
  time: [required()],
})

export const toPartyEventValues = (event?: InPartyReportEvent): PartyEventValues => ({
  partyEventTypeId: event?.partyEventTypeId ? String(event.partyEventTypeId) : '',
  date: parseDate(toDay(event?.date)),
  time: event?.time ?? '',
})

export const toPartyEventInput = ({ partyEventTypeId, date, time }: PartyEventValues): PartyEventInput => ({
  date: toIsoDate(date),
  time,
  partyEventTypeId: Number(partyEventTypeId),
})
