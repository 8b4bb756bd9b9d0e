/*
 * Turns an event's divisions into groups and cuts them to a limit. The order of
 * `EVENT_DIVISION_TIERS` decides which parties come first, and empty groups are dropped both
 * before and after the cut.
 */
import type { DivisionTier } from '@tarnwick/common'
import type { ClanEvent, DivisionParty } from '@/api/records/event'
import { divisionOfTier, EVENT_DIVISION_TIERS } from '../divisionTiers'

export const HERO_PARTY_LIMIT = 10
export const HERO_SINGLE_COLUMN_MAX = 5

export interface HeroRosterGroup {
  tier: DivisionTier
  parties: DivisionParty[]
}

const hasParties = (group: HeroRosterGroup) => group.parties.length > 0

export const rosterGroups = (event: ClanEvent | undefined): HeroRosterGroup[] =>
  EVENT_DIVISION_TIERS.map((tier) => ({ tier, parties: divisionOfTier(event, tier)?.parties ?? [] })).filter(hasParties)

/**
 * Without the undefined check, a viewer with no party would match an entry with no party record.
 */
export const isOwnEntry = (entry: DivisionParty, ownPartyId: number | undefined) =>
  ownPartyId !== undefined && entry.party?.id === ownPartyId

/** The first `limit` parties. The user's own is always among them: from beyond the limit it takes the last place. */
export function pickHeroParties(
  groups: HeroRosterGroup[],
  ownPartyId: number | undefined,
  limit: number,
): HeroRosterGroup[] {
  const entries = groups.flatMap((group) => group.parties)
  const ownIndex = entries.findIndex((entry) => isOwnEntry(entry, ownPartyId))
  // An absent own party has index -1, which counts as within the limit. With limit 3 and own index
  // 4, indexes 0, 1 and 4 stay.
  const picked = entries.filter((_, index) =>
    ownIndex < limit ? index < limit : index < limit - 1 || index === ownIndex,
  )
  return groups
    .map(({ tier, parties }) => ({ tier, parties: parties.filter((entry) => picked.includes(entry)) }))
    .filter(hasParties)
}
