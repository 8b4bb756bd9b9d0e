import type { ClanSkillType } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { AvailableSkill, DivisionParty } from '@/api/records/event'
import type { PartySummary } from '@/api/records/party'
import type { ClanSkill } from '@/api/records/skill'
import { lowerCase } from '@/utils/text'

export interface DivisionSkill {
  type: ClanSkillType
  /** Absent when the clan's catalogue has no active skill of this type. */
  skillInfo: ClanSkill | undefined
}

export interface ClSkillRow extends DivisionSkill {
  /** Each party's state of this skill, by party id. */
  data: Partial<Record<number, AvailableSkill>>
}

const LAST = Number.MAX_SAFE_INTEGER

export const divisionSkill = (type: ClanSkillType, skills: readonly ClanSkill[]): DivisionSkill => ({
  type,
  skillInfo: skills.find((skill) => skill.type === type),
})

export const skillName = ({ type, skillInfo }: DivisionSkill, t: TFunction) =>
  skillInfo?.title || t(`common.clan_skills.${lowerCase(type)}`)

/** One row for every type that any party names, in the catalogue's order. */
export function buildSkillRows(entries: readonly DivisionParty[], skills: readonly ClanSkill[]): ClSkillRow[] {
  const rows = new Map<ClanSkillType, ClSkillRow>()
  for (const { party, availableSkills } of entries) {
    for (const state of availableSkills ?? []) {
      const row = rows.get(state.type) ?? { ...divisionSkill(state.type, skills), data: {} }
      rows.set(state.type, row)
      if (party) row.data[party.id] = state
    }
  }
  return [...rows.values()].toSorted((a, b) => (a.skillInfo?.order ?? LAST) - (b.skillInfo?.order ?? LAST))
}

export function shownParties(entries: readonly DivisionParty[], byDischargeGroup: boolean): PartySummary[] {
  const parties = entries.flatMap(({ party, availableSkills }) => (party && availableSkills?.length ? [party] : []))
  return byDischargeGroup
    ? parties.toSorted((a, b) => (a.dischargeGroup || LAST) - (b.dischargeGroup || LAST))
    : parties
}

/** A state of all zeros stands for a skill that the party did not bring. */
export const isBrought = (state: AvailableSkill) => Boolean(state.available || state.minCoolDown || state.nextReadyAt)
