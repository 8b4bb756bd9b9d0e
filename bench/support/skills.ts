import type { Clan } from '../../sandbox/core/model'
import { cycle } from '../../sandbox/core/collections'
import { partySkillsOf } from '../../sandbox/skills/data'

export const SKILL_COUNT = 20

/** Gives the party of `partyleader` a full overlay: "Skill 1" to "Skill 20", ready or all just used. */
export function stockPartySkills(clan: Clan, { cooling = false } = {}) {
  const skills = partySkillsOf(clan)
  const stocked = Array.from({ length: SKILL_COUNT }, (_, index) => ({
    ...cycle(skills, 0),
    id: index + 1,
    order: index + 1,
    title: `Skill ${index + 1}`,
    imageUrl: cycle(skills, index).imageUrl,
    cooldown: 300,
    lastUsedAt: cooling ? new Date().toISOString() : null,
  }))
  skills.splice(0, skills.length, ...stocked)
}
