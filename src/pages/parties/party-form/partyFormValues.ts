/*
 * Defines the party form's values, their rules, and the conversions from a stored party and back
 * to a request body. The select fields hold ids as strings, so ids become text on the way in and
 * numbers on the way out.
 */
import type { Party, PartyInput } from '@/api/records/party'
import { max, maxLength, min, required } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { TITLE_RULES } from '../titleRules'

/**
 * Used by both the number field and the schema, so the input and the validation agree on the
 * range.
 */
export const DISCHARGE_GROUP_BOUNDS = { min: 1, max: 999 }

export interface PartyFormValues {
  title: string
  partyTypeId: string
  partyLeaderId: string
  order: number | undefined
  shortName: string
  dischargeGroup: number | undefined
  /** Only a colour picked in this form. It belongs to the group, clan-wide, and not to the party. */
  dischargeGroupColor: string
}

export const partyFormSchema: FormSchema<PartyFormValues> = {
  title: TITLE_RULES,
  partyTypeId: [required()],
  partyLeaderId: [required()],
  order: [min(0)],
  dischargeGroup: [min(DISCHARGE_GROUP_BOUNDS.min), max(DISCHARGE_GROUP_BOUNDS.max)],
  shortName: [maxLength(10)],
}

/**
 * A stored group of 0 becomes undefined, since 0 lies below the minimum of 1 and would fail
 * validation.
 */
export function toPartyFormValues(party?: Party): PartyFormValues {
  return {
    title: party?.title ?? '',
    partyTypeId: String(party?.partyTypeId ?? ''),
    partyLeaderId: String(party?.partyLeaderId ?? ''),
    order: party?.order ?? 0,
    shortName: party?.shortName ?? '',
    dischargeGroup: party?.dischargeGroup || undefined,
    dischargeGroupColor: '',
  }
}

/**
 * Relies on the required rules having passed, as Number('') is 0. An emptied group is sent as
 * null, and the picked colour is left out.
 */
export function toPartyInput(values: PartyFormValues): PartyInput {
  return {
    title: values.title,
    partyTypeId: Number(values.partyTypeId),
    partyLeaderId: Number(values.partyLeaderId),
    order: values.order,
    shortName: values.shortName,
    dischargeGroup: values.dischargeGroup ?? null,
  }
}
