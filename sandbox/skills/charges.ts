/*
 * Works out how many charges of each clan skill a party has left at an event. Nothing counts down:
 * a report keeps the times at which charges were used, and each call compares them with the
 * world's clock. Spending appends a time and returning removes the last one, so the times stay in
 * order, which the next-ready calculation depends on.
 */
import { ClanSkillType } from '@tarnwick/common'
import type { AvailableSkill } from '@/api/records/event'
import type { StoredReport } from '../core/model'
import type { World } from '../core/world'
import { clanSkillsOf } from './data'

const UNLISTED_SKILL_COOLDOWN_S = 300

function cooldownMs(world: World, report: StoredReport, type: ClanSkillType): number {
  // The clan is found by the identity of the skills object, so a copy of a report still matches as
  // long as it shares that object.
  const clan = world.clans.find(({ reports }) => reports.some(({ skills }) => skills === report.skills))
  const skill = clan && clanSkillsOf(clan).find((listed) => listed.type === type)
  return (skill?.cooldown ?? UNLISTED_SKILL_COOLDOWN_S) * 1000
}

/** When each charge that is still cooling down was used, oldest first. */
function coolingSince(world: World, report: StoredReport, type: ClanSkillType): number[] {
  // A charge used exactly one cooldown ago has recovered. With 300 seconds and a clock at
  // 1,000,000 ms the limit is 700,000, and only later uses are still cooling.
  const recoveredBefore = world.now() - cooldownMs(world, report, type)
  return report.skills[type]?.usedAt.filter((usedAt) => usedAt > recoveredBefore) ?? []
}

/** A party's charges as they stand by the server's clock. */
export function availableSkillsOf(world: World, report: StoredReport): AvailableSkill[] {
  return Object.values(ClanSkillType).flatMap((type): AvailableSkill | [] => {
    const count = report.skills[type]?.count
    // A skill the report does not mention is left out, while one with a count of 0 is listed with
    // a null cooldown, so the two can be told apart.
    if (count === undefined) return []
    if (count === 0) return { type, available: 0, minCoolDown: null, nextReadyAt: null }

    const cooling = coolingSince(world, report, type)
    // The oldest use recovers first. With nothing cooling this is undefined, which gives a
    // cooldown of 0 and no ready time below; otherwise minutes are rounded up, so 61 seconds show
    // as 2.
    const readyAt = cooling[0] && cooling[0] + cooldownMs(world, report, type)
    return {
      type,
      available: Math.max(count - cooling.length, 0),
      minCoolDown: readyAt ? Math.ceil((readyAt - world.now()) / 60_000) : 0,
      nextReadyAt: readyAt ? new Date(readyAt).toISOString() : null,
    }
  })
}

/** False when the party has no charge ready. */
export function spendCharge(world: World, report: StoredReport, type: ClanSkillType): boolean {
  const charges = report.skills[type]
  const cooling = coolingSince(world, report, type)
  if (!charges || cooling.length >= charges.count) return false
  // Recovered uses are dropped here, so the list never grows beyond the charge count through
  // spending.
  charges.usedAt = [...cooling, world.now()]
  return true
}

/** Gives back the charge that was used last. */
export function returnCharge(report: StoredReport, type: ClanSkillType): void {
  report.skills[type]?.usedAt.pop()
}
