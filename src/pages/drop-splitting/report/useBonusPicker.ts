import { useMemo } from 'react'
import type { DropSplitSettings, ExtraPointsBonus } from '@/api/records/dropSplit'
import { useSaveSplitSettings } from '../queries'

export interface BonusPicker {
  bonuses: ExtraPointsBonus[]
  /** Each change is built on the saved lists, so a second one has to wait for the first. */
  isSaving: boolean
  valueOf: (partyId: number) => string[]
  onChange: (partyId: number, bonusIds: string[]) => void
}

/** Gives parties the named bonuses of the settings; none when the settings define no bonus. */
export function useBonusPicker(settings: DropSplitSettings | undefined): BonusPicker | undefined {
  const { mutate: save, isPending: isSaving } = useSaveSplitSettings()

  return useMemo(() => {
    if (!settings?.bonuses?.length) return undefined

    const given = settings.partyBonuses ?? []
    return {
      bonuses: settings.bonuses,
      isSaving,
      valueOf: (partyId) => given.find((entry) => entry.partyId === partyId)?.bonusIds ?? [],
      onChange: (partyId, bonusIds) => {
        const others = given.filter((entry) => entry.partyId !== partyId)
        save({ ...settings, partyBonuses: bonusIds.length > 0 ? [...others, { partyId, bonusIds }] : others })
      },
    }
  }, [settings, save, isSaving])
}
