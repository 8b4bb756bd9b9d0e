export const TIME_PATTERN = /^([0-1]?[0-9]|2[0-3]):([0-5][0-9])$/

const twoDigits = (value: number) => String(value).padStart(2, '0')

export const HOUR_OPTIONS = Array.from({ length: 24 }, (_, hour) => twoDigits(hour))

export function minuteOptions(step: number): string[] {
  return Array.from({ length: Math.ceil(60 / step) }, (_, index) => twoDigits(index * step))
}

/** Keeps digits and colons, completes the colon and cuts what is too long: "19301" becomes "19:30". */
export function maskTimeInput(text: string): string {
  const kept = text.replace(/[^\d:]/g, '')
  const timed = kept.length > 2 && !kept.includes(':') ? `${kept.slice(0, 2)}:${kept.slice(2)}` : kept
  // Each part by itself, so that an hour typed in front of the old one pushes that out and not the minutes.
  return timed.replace(/^(\d{0,2})\d*(:\d{0,2}).*/, '$1$2')
}

/** The "HH:mm" form of a typed time, or nothing when the text is no time. */
export function normalizeTime(text: string): string | undefined {
  return TIME_PATTERN.test(text) ? text.padStart(5, '0') : undefined
}

export function roundMinutesToStep(minutes: string, step: number): string {
  const number = Number.parseInt(minutes, 10)
  if (Number.isNaN(number)) return '00'
  return twoDigits(Math.min(Math.round(number / step), Math.floor(59 / step)) * step)
}
