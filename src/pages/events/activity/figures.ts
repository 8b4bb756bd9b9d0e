/*
 * Shared vocabulary of the four combat figures: their names for looping, their labels, an all-zero
 * set, and a reader that turns missing figures into 0.
 */
import type { CombatFigures } from '@/api/records/activity'
import type { MessageKey } from '@/locales/i18n'

export const FIGURES = ['kills', 'deaths', 'pvpDamage', 'pveDamage'] as const

/**
 * `satisfies` makes a figure added to CombatFigures without a label a compile error, yet keeps the
 * literal message keys.
 */
export const FIGURE_LABELS = {
  kills: 'activities.form.kills',
  deaths: 'activities.form.deaths',
  pvpDamage: 'activities.form.pvp_damage',
  pveDamage: 'activities.form.pve_damage',
} as const satisfies Record<keyof CombatFigures, MessageKey>

export const NO_FIGURES: CombatFigures = { kills: 0, deaths: 0, pvpDamage: 0, pveDamage: 0 }

export const MAX_PEOPLE = 9

/** Just the four figures of a record, a missing one as 0. */
export function figuresOf(source: { [Figure in keyof CombatFigures]?: number | null }): CombatFigures {
  return {
    kills: source.kills ?? 0,
    deaths: source.deaths ?? 0,
    pvpDamage: source.pvpDamage ?? 0,
    pveDamage: source.pveDamage ?? 0,
  }
}
