/*
 * Shared vocabulary and small rules for the split pages: which factors exist, which damage a role
 * counts, and how multipliers are written and rounded. The table, the checkboxes and the tooltips
 * of the preview read the same helpers, so they agree on what is switched off and what counts.
 * Nothing here keeps state, and missing data mostly becomes zero or an empty list.
 */
import { type CharacterClass, isCharacterClass, PartyRoleMetric } from '@tarnwick/common'
import type {
  ClassBonus,
  ClassBonusMap,
  DamageMetric,
  DropSplitSettings,
  SplitExplanation,
  SplitPreviewParty,
} from '@/api/records/dropSplit'

/** The `CLASSIC` method's switchable factors. `width` is the room that switching one off frees in the table. */
export const DROP_SPLIT_FACTORS = [
  { key: 'boostScore', labelKey: 'drop_splitting.boost_score', width: 120 },
  { key: 'eventAttendance', labelKey: 'drop_splitting.event_attendance', width: 0 },
  { key: 'typeMultiplier', labelKey: 'drop_splitting.type_multiplier', width: 100 },
  { key: 'pointsMultiplier', labelKey: 'drop_splitting.points_multiplier', width: 120 },
] as const

/** The `NEW` method's factors, in display order. */
export const SPLIT_FACTORS = [
  'eventAttendance',
  'extraPoints',
  'boostScore',
  'typeMultiplier',
  'damageMultiplier',
  'pointsMultiplier',
] as const

export const DEFAULT_CLASS_BONUS: ClassBonus = { threshold: 80, amount: 0 }

/**
 * Typed as a `Record`, so a new role in the enum fails to compile until it is listed here.
 */
export const COUNTED_METRICS: Record<PartyRoleMetric, DamageMetric[]> = {
  PVP_DAMAGE: ['PVP_DAMAGE'],
  PVE_DAMAGE: ['PVE_DAMAGE'],
  PVP_PVE_DAMAGE: ['PVP_DAMAGE', 'PVE_DAMAGE'],
  SUPPORT: [],
}

/** None for a role that only a newer server knows. */
export const countedMetrics = (role: PartyRoleMetric): DamageMetric[] => COUNTED_METRICS[role] ?? []

export const METRIC_LABELS: Record<DamageMetric, string> = { PVP_DAMAGE: 'PVP', PVE_DAMAGE: 'PVE' }

/**
 * Anything but `PVE_DAMAGE` reads the PvP figure. A missing party or figure gives 0.
 */
export function damageOf(party: SplitPreviewParty | undefined, metric: DamageMetric): number {
  return (metric === PartyRoleMetric.PVE_DAMAGE ? party?.pveDamage : party?.pvpDamage) ?? 0
}

/**
 * An empty list in the settings still wins over the report, because `??` skips only null and
 * undefined: `[]` against `['boostScore']` means that nothing is switched off.
 */
export const switchedOffFactors = ({ preview, settings }: SplitExplanation): string[] =>
  settings.hiddenColumns ?? preview.report.hiddenColumns ?? []

/**
 * Equal bounds are valid, so 1 and 1 pass while 1.2 and 1 do not.
 */
export const hasValidBounds = (settings: DropSplitSettings) => settings.minCoefficient <= settings.maxCoefficient

/** 1.5 gives "×1.50". */
export const formatTimes = (multiplier: number) => `×${multiplier.toFixed(2)}`

/**
 * 1.234 becomes 123.4, then 123, then 1.23. Halves round towards positive infinity, so −0.125
 * gives −0.12.
 */
export const roundToHundredths = (value: number) => Math.round(value * 100) / 100

/** In the map's own order. */
export function listClassBonuses(bonuses?: ClassBonusMap | null): (ClassBonus & { characterClass: CharacterClass })[] {
  // Keys that are not a known class are dropped. `characterClass` is written after the spread so
  // that the map's key decides it.
  return Object.entries(bonuses ?? {}).flatMap(([key, bonus]) =>
    isCharacterClass(key) ? [{ ...bonus, characterClass: key }] : [],
  )
}
