/** A clan's booking rules, in whole numbers; null means that the clan has no such rule. */
export interface SpotSettings {
  bookingDaysAhead: number
  maxClaimMinutes: number
  noShowMinutes: number | null
  reminderMinutes: number | null
  minClaimMinutes: number | null
  maxMinutesPerDay: number | null
  maxMinutesPerWeek: number | null
  minBreakMinutes: number | null
  maxBookingsAhead: number | null
}

const DAY_MINUTES = 24 * 60
const WEEK_MINUTES = 7 * DAY_MINUTES

/** In force until the clan's own settings have loaded. */
export const DEFAULT_SPOT_SETTINGS: SpotSettings = {
  bookingDaysAhead: 7,
  maxClaimMinutes: DAY_MINUTES,
  noShowMinutes: 15,
  reminderMinutes: 10,
  minClaimMinutes: null,
  maxMinutesPerDay: null,
  maxMinutesPerWeek: null,
  minBreakMinutes: null,
  maxBookingsAhead: null,
}

/** Both ends are allowed. */
export const SPOT_SETTINGS_BOUNDS: Record<keyof SpotSettings, { min: number; max: number }> = {
  bookingDaysAhead: { min: 1, max: 30 },
  maxClaimMinutes: { min: 30, max: DAY_MINUTES },
  noShowMinutes: { min: 5, max: 120 },
  reminderMinutes: { min: 1, max: 60 },
  minClaimMinutes: { min: 1, max: WEEK_MINUTES },
  maxMinutesPerDay: { min: 1, max: WEEK_MINUTES },
  maxMinutesPerWeek: { min: 1, max: WEEK_MINUTES },
  minBreakMinutes: { min: 1, max: WEEK_MINUTES },
  maxBookingsAhead: { min: 1, max: 50 },
}
