import type { DivisionTier } from '@tarnwick/common'
import type { ClanEventDivision } from '@/api/records/event'
import { required } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'

/** What the division form is open for. */
export type DivisionChange =
  | { kind: 'create'; tier: DivisionTier; division?: undefined }
  | { kind: 'update' | 'add_parties'; tier?: undefined; division: ClanEventDivision }

export interface DivisionFormValues {
  division: string
  partyIds: string[]
}

export const DIVISION_FORM_RULES: FormSchema<DivisionFormValues> = { division: [required()] }

export const tierOf = (change: DivisionChange | null) => change?.division?.division ?? change?.tier

/** Parties are added to those that the division has, which only an update replaces. */
export const toFormValues = (change: DivisionChange | null): DivisionFormValues => ({
  division: tierOf(change) ?? '',
  partyIds: change?.kind === 'update' ? (change.division.parties ?? []).map(({ partyId }) => String(partyId)) : [],
})

export const toPartyIds = ({ partyIds }: DivisionFormValues) => partyIds.map(Number)
