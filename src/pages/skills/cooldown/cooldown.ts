import type { AvailableSkill } from '@/api/records/event'
import type { PersonalSkill } from '@/api/records/skill'
import { parseDate } from '@/utils/dates'

export type SkillTimer = Pick<PersonalSkill, 'cooldown' | 'lastUsedAt'>

/** Minutes and two-digit seconds, without an hour part: "1:01", "60:00". */
export function formatCooldown(seconds: number): string {
  return `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`
}

/** Rounded up, so that a skill reads "0:01" until its time has fully passed. */
export function remainingSeconds(time: string | null | undefined, now: number): number {
  const until = time ? parseDate(time) : null
  return until ? Math.max(0, Math.ceil((until.getTime() - now) / 1000)) : 0
}

export function skillReadyAt({ lastUsedAt, cooldown }: SkillTimer): string | null {
  const usedAt = lastUsedAt ? parseDate(lastUsedAt) : null
  // `toJSON` gives null for a cooldown so long that the date overflows, where `toISOString` would throw.
  return usedAt && new Date(usedAt.getTime() + cooldown * 1000).toJSON()
}

/** Never more than the cooldown, even when the server's clock runs ahead of this one. */
export function skillRemainingSeconds(skill: SkillTimer, now: number): number {
  return Math.min(skill.cooldown, remainingSeconds(skillReadyAt(skill), now))
}

/** A charge whose time has come counts at once, without waiting for the next poll. */
export function availableCount({ available, nextReadyAt }: AvailableSkill, now: number): number {
  if (available) return available
  return nextReadyAt && remainingSeconds(nextReadyAt, now) === 0 ? 1 : 0
}

/** The share of the cooldown that is still to run, from 0 to 1. */
export function cooldownProgress(remaining: number, cooldown: number): number {
  return cooldown > 0 ? Math.min(1, remaining / cooldown) : 0
}
