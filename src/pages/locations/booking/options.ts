/*
 * Turns parties, party types and tiers into options for a choice field, and a tier into its option
 * value and back. Type and tier ids travel as strings, and having no tier travels as `NO_TIER`,
 * which `toTierId` turns into null again.
 */
import type { TFunction } from 'i18next'
import type { Party, PartyType } from '@/api/records/party'
import type { SpotTier } from '@/api/records/spot'
import { partyToOption } from '@/utils/options'

const NO_TIER = 'none'

export const partyOptions = (parties: readonly Party[], exceptId?: number) =>
  parties.filter(({ id }) => id !== exceptId).map((party) => partyToOption({ ...party, icon: party.partyType?.icon }))

/** A chosen type that has since been deleted stays among the options, or nobody could see it and take it away. */
export function partyTypeOptions(types: readonly PartyType[], chosenIds: readonly number[] | null | undefined) {
  // With types 1 and 2 and chosen ids 2 and 7, only 7 is added, labelled `#7` because its title is
  // no longer known.
  const deleted = (chosenIds ?? []).filter((id) => !types.some((type) => type.id === id))
  return [...types, ...deleted.map((id) => ({ id, title: `#${id}` }))].map(({ id, title }) => ({
    value: String(id),
    label: title,
  }))
}

export const tierOptions = (tiers: readonly SpotTier[], t: TFunction) => [
  { value: NO_TIER, label: t('locations.noTier') },
  ...tiers.map(({ id, name }) => ({ value: String(id), label: t('locations.tierTitle', { tier: name }) })),
]

export const toTierValue = (tier: SpotTier | null | undefined) => (tier ? String(tier.id) : NO_TIER)
export const toTierId = (value: string | undefined) => (!value || value === NO_TIER ? null : Number(value))
