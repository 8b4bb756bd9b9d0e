/*
 * Converts spot settings between their stored shape, with times in minutes and null for a rule
 * that is off, and the shape the form edits. settingsToForm fills the fields, formToSettings
 * builds the complete settings to store, and isSettingsFormChanged runs both to tell whether
 * anything would differ.
 */
import type { SpotSettings } from '@tarnwick/common'

/** The optional rules. `unit` is how many of the stored unit one typed unit holds: times are typed in hours. */
export const SPOT_SETTINGS_FIELDS = [
  { key: 'minClaimMinutes', label: 'locations.ruleMinClaim', unit: 60 },
  { key: 'maxMinutesPerDay', label: 'locations.rulePerDay', unit: 60 },
  { key: 'maxMinutesPerWeek', label: 'locations.rulePerWeek', unit: 60 },
  { key: 'minBreakMinutes', label: 'locations.ruleBreak', unit: 60 },
  { key: 'maxBookingsAhead', label: 'locations.ruleAhead', unit: 1 },
] as const

/**
 * Only the longest claim is renamed for its typed unit. The optional time rules keep their Minutes
 * keys although they hold hours here, so do not pass form values on as settings.
 */
export type SettingsForm = Partial<Record<Exclude<keyof SpotSettings, 'maxClaimMinutes'> | 'maxClaimHours', number>>

export function settingsToForm(settings: SpotSettings): SettingsForm {
  const form: SettingsForm = {
    bookingDaysAhead: settings.bookingDaysAhead,
    maxClaimHours: settings.maxClaimMinutes / 60,
    noShowMinutes: settings.noShowMinutes ?? undefined,
    reminderMinutes: settings.reminderMinutes ?? undefined,
  }
  // Divides by the unit, so 90 stored minutes show as 1.5. The way back in formToSettings states
  // its factor of 60 separately; change both together.
  for (const { key, unit } of SPOT_SETTINGS_FIELDS) {
    const value = settings[key]
    if (value != null) form[key] = value / unit
  }
  return form
}

/** An empty field switches its rule off; the two rules that cannot be off keep their loaded value. */
export function formToSettings(form: SettingsForm, loaded: SpotSettings): SpotSettings {
  // Missing, zero and negative input all become null, while 1.5 typed hours become 90 minutes.
  // Rounding keeps the stored number whole.
  const stored = (typed: number | undefined, unit = 1) => (typed && typed > 0 ? Math.round(typed * unit) : null)
  return {
    bookingDaysAhead: form.bookingDaysAhead ?? loaded.bookingDaysAhead,
    maxClaimMinutes: stored(form.maxClaimHours, 60) ?? loaded.maxClaimMinutes,
    noShowMinutes: stored(form.noShowMinutes),
    reminderMinutes: stored(form.reminderMinutes),
    minClaimMinutes: stored(form.minClaimMinutes, 60),
    maxMinutesPerDay: stored(form.maxMinutesPerDay, 60),
    maxMinutesPerWeek: stored(form.maxMinutesPerWeek, 60),
    minBreakMinutes: stored(form.minBreakMinutes, 60),
    maxBookingsAhead: stored(form.maxBookingsAhead),
  }
}

export function isSettingsFormChanged(form: SettingsForm, loaded: SpotSettings): boolean {
  // Both sides go through the same conversion, so typing 0 into a rule that is already off is no
  // change. The text comparison works because formToSettings builds its keys in a fixed order.
  const bodyOf = (values: SettingsForm) => JSON.stringify(formToSettings(values, loaded))
  return bodyOf(form) !== bodyOf(settingsToForm(loaded))
}
