/*
 * Holds the rules for naming tiers and for finding what an edit changed. All of it is free of side
 * effects; the tier editor calls it and sends the results.
 */
import type { SpotTier, TierUpdate } from '@/api/records/spot'

const TIER_LETTERS = 'SABCDEFGHIJKLMNOPQRTUVWXYZ'
export const MAX_TIERS = 20

export type TierEdit = Partial<Record<'name' | 'color' | 'description', string>>

/**
 * Takes the first unused letter, ignoring case: with S and a taken it gives B.
 */
export function nextTierLetter(tiers: readonly Pick<SpotTier, 'name'>[]): string {
  const used = new Set(tiers.map(({ name }) => name.toUpperCase()))
  return TIER_LETTERS.split('').find((letter) => !used.has(letter)) ?? 'Z'
}

/** The newly typed letter replaces the old one, on whichever side of it the caret stood. Anything else is ignored. */
export function typedTierName(text: string, current: string): string {
  // With S current, both "SA" and "AS" leave A. Cleared text gives an empty name, which
  // tierChanges later skips.
  const typed = text.length > 1 ? text.replace(current, '') : text
  const letter = typed.slice(-1).toUpperCase()
  return /^\p{L}?$/u.test(letter) ? letter : current
}

export function tierChanges(tier: SpotTier, edit: TierEdit = {}): TierUpdate {
  const changes: TierUpdate = {}
  if (edit.name && edit.name !== tier.name) changes.name = edit.name
  if (edit.color && edit.color !== tier.color) changes.color = edit.color
  // A cleared description becomes null and is sent, while an undefined one means the field was not
  // edited.
  const description = edit.description?.trim() || null
  if (edit.description !== undefined && description !== tier.description) changes.description = description
  return changes
}
