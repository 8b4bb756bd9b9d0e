/*
 * Supplies the texts for booking errors and for the clan's rules. `brokenRule` finds the rule code
 * in a server error, and `ruleErrorText` words such a code with the clan's limits filled in, while
 * `ruleSummary` lists the limits in force without any error. Both write minutes through
 * `formatDuration`, so a limit reads alike in either place.
 */
import { SpotRuleCode, type SpotSettings } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import { type ErrorKeyTable, serverErrorCode } from '@/api/errors'
import { formatDuration } from './time'

const CODES_WITH_OWN_TEXT = [
  'MAP_SPOT_BOOKING_OVERLAP',
  'MAP_SPOT_ROTATION_SAME_PARTY',
  'MAP_SPOT_DEFF_WITHOUT_FARM',
  'MAP_SPOT_BOOKING_NOT_FOUND',
  'MAP_SPOT_CLAIM_LENGTH_INVALID',
  'MAP_SPOT_ALREADY_CLAIMED',
  'MAP_SPOT_NOT_CLAIMED',
  'MAP_SPOT_NOT_FOUND',
  'MAP_SPOT_ALREADY_HELD_BY_PARTY',
  'PARTY_INACTIVE',
  'USER_HAS_NO_PARTY',
  'NOT_PARTY_LEADER',
] as const

export const BOOKING_ERROR_CODES: ErrorKeyTable = Object.fromEntries(
  CODES_WITH_OWN_TEXT.map((code) => [code, `locations.errors.${code}` as const]),
)

/**
 * Undefined when the error carries no rule's code, which tells a broken rule from other failures.
 */
export const brokenRule = (error: unknown) =>
  Object.values(SpotRuleCode).find((code) => code === serverErrorCode(error))

export function ruleErrorText(code: SpotRuleCode, settings: SpotSettings, t: TFunction): string {
  // All limits are passed whichever rule was broken, so an unset one has to be formattable too and
  // counts as 0.
  const duration = (minutes: number | null) => formatDuration(minutes ?? 0, t)
  return t(`locations.ruleErrors.${code}`, {
    min: duration(settings.minClaimMinutes),
    day: duration(settings.maxMinutesPerDay),
    week: duration(settings.maxMinutesPerWeek),
    gap: duration(settings.minBreakMinutes),
    count: settings.maxBookingsAhead ?? 0,
  })
}

const SUMMARY_KEYS = [
  ['minClaimMinutes', 'locations.ruleSummaryMin'],
  ['maxMinutesPerDay', 'locations.ruleSummaryDay'],
  ['maxMinutesPerWeek', 'locations.ruleSummaryWeek'],
  ['minBreakMinutes', 'locations.ruleSummaryBreak'],
] as const

/** Nothing for a clan without optional rules. */
export function ruleSummary(settings: SpotSettings, t: TFunction): string | undefined {
  // A limit that is null or 0 is left out. With only `minClaimMinutes` set, to 90, one rule
  // remains, and its time is given as 1 hour and 30 minutes.
  const rules: string[] = SUMMARY_KEYS.flatMap(([rule, key]) => {
    const minutes = settings[rule]
    return minutes ? [t(key, { time: formatDuration(minutes, t) })] : []
  })
  // Kept out of the table above because it is a number of bookings and not a duration.
  if (settings.maxBookingsAhead) rules.push(t('locations.ruleSummaryAhead', { count: settings.maxBookingsAhead }))
  return rules.length > 0 ? t('locations.ruleSummary', { rules: rules.join(', ') }) : undefined
}
