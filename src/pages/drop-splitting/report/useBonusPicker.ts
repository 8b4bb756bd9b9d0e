/*
 * Connects the report's bonus pickers to the stored settings: a party's list is read from
 * `settings`, and a change is saved as a function applied to the latest ones.
 */
import { useMemo } from 'react'
import type { DropSplitSettings, ExtraPointsBonus } from '@/api/records/dropSplit'
import { useSaveSplitSettings } from '../queries'
import { bonusesOf, changePartyBonuses } from './partyBonuses'

export interface BonusPicker {
  bonuses: ExtraPointsBonus[]
  valueOf: (partyId: number) => string[]
  onChange: (partyId: number, bonusIds: string[]) => void
}

/** Gives parties the named bonuses of the settings; none when the settings define no bonus. */
export function useBonusPicker(settings: DropSplitSettings | undefined): BonusPicker | undefined {
  const { mutate: save } = useSaveSplitSettings()

  // Memoised so that the picker keeps its identity, and a memoised table given it is not drawn
  // again needlessly.
  return useMemo(() => {
    if (!settings?.bonuses?.length) return undefined
    return {
      bonuses: settings.bonuses,
      valueOf: (partyId) => bonusesOf(settings, partyId),
      // `settings` is what the user saw and so serves as the "before"; the difference is then
      // applied to `latest`, which may hold newer bonuses.
      onChange: (partyId, bonusIds) =>
        save((latest) => changePartyBonuses(latest, partyId, bonusesOf(settings, partyId), bonusIds)),
    }
  }, [settings, save])
}
