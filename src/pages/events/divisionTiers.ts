import { DivisionTier } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { ClanEvent } from '@/api/records/event'
import type { PartySummary } from '@/api/records/party'
import { getAssetUrl } from '@/utils/assets'

/** The tiers the pages show. `COMBINED` is not one of them. */
export const EVENT_DIVISION_TIERS = [
  DivisionTier.DIVISION_1,
  DivisionTier.DIVISION_2,
  DivisionTier.DIVISION_3,
  DivisionTier.DIVISION_4,
] as const

const DIVISION_NUMERALS = ['I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX', 'X']

export const divisionNumber = (tier: DivisionTier) => tier.replace('DIVISION_', '')

export const divisionNumeral = (tier: DivisionTier) =>
  DIVISION_NUMERALS[Number(divisionNumber(tier)) - 1] ?? divisionNumber(tier)

export const divisionLabel = (tier: DivisionTier, t: TFunction) =>
  `${t('event_detail.division')} ${divisionNumber(tier)}`

/** An event may hold several divisions of one tier; the first is the one that counts. */
export const divisionOfTier = (event: ClanEvent | undefined, tier: DivisionTier) =>
  event?.divisions?.find((division) => division.division === tier)

export const partyTypeIconUrl = (party: PartySummary | null | undefined) =>
  getAssetUrl('characterClass', party?.partyType?.icon)
