/*
 * Turns a division's parties into table rows for one skill type. The lookup of a party's charges
 * is shared with the shortcut handler.
 */
import type { ClanSkillType } from '@tarnwick/common'
import type { ClanEventDivision, DivisionParty } from '@/api/records/event'
import { partyTypeIconUrl } from '../divisionTiers'

export interface SkillTableRow {
  id: number
  number: number
  name: string
  icon: string | undefined
  available: number
  /** Minutes until the next charge; 0 is none. */
  cooldown: number
}

export const chargesOf = (entry: DivisionParty | undefined, type: ClanSkillType) =>
  entry?.availableSkills?.find((skill) => skill.type === type)

/** The parties that have a charge of the skill ready or coming. */
export function skillRows(division: ClanEventDivision, type: ClanSkillType): SkillTableRow[] {
  // Numbering comes after the filter so that it has no gaps: if the second of three parties has no
  // charge ready or coming, the third gets number 2.
  return (division.parties ?? [])
    .map((entry) => ({
      id: entry.id,
      name: entry.party?.title ?? '',
      icon: partyTypeIconUrl(entry.party),
      available: chargesOf(entry, type)?.available ?? 0,
      cooldown: chargesOf(entry, type)?.minCoolDown ?? 0,
    }))
    .filter((row) => row.available > 0 || row.cooldown > 0)
    .map((row, index) => ({ ...row, number: index + 1 }))
}
