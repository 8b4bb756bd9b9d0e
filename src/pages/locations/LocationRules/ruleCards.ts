/*
 * Turns a clan's spot settings into cards of translated text, each pairing a rule's value with an
 * explanation and, where the rule is on, an example. ruleCards puts the limits first and the
 * standing rules after them, and both builders only read the settings. Times are plain minutes
 * counted from midnight until formatMinuteOfDay writes them as a clock time. The examples share
 * one imagined evening, so a changed start or end shifts several of them together.
 */
import type { SpotSettings } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import { addDays, DATE_FORMATS, formatDate } from '@/utils/dates'
import { formatDuration } from '../booking/time'

const DAY_MINUTES = 24 * 60
/** The examples all happen on one evening. */
const EVENING_START = 18 * 60
const EVENING_END = 20 * 60

export interface RuleCard {
  label: string
  value: string
  explanation: string
  /**
   * Left out on the card of a switched-off rule, since there is no value to work an example from.
   */
  example?: string
}

/**
 * Wraps into one day, so a time before midnight or past the next one still reads as a clock time.
 * The second modulo is needed because % keeps the sign: -30 becomes -30 + 1440 = 1410, which is
 * 23:30, and 1500 becomes 60, which is 01:00.
 */
export function formatMinuteOfDay(minute: number): string {
  const inDay = ((minute % DAY_MINUTES) + DAY_MINUTES) % DAY_MINUTES
  return [Math.floor(inDay / 60), inDay % 60].map((part) => String(part).padStart(2, '0')).join(':')
}

/**
 * Takes a length, not an end time: 90 gives 18:00–19:30. The end wraps at midnight without saying
 * so; standingCards adds that remark itself.
 */
const eveningRange = (minutes: number) =>
  `${formatMinuteOfDay(EVENING_START)}–${formatMinuteOfDay(EVENING_START + minutes)}`

/** The clan's rules in words, each with an example worked out from its value. */
export function ruleCards(settings: SpotSettings, today: Date, t: TFunction): RuleCard[] {
  return [...limitCards(settings, t), ...standingCards(settings, today, t)]
}

/** Only the limits that the clan has set. */
function limitCards(settings: SpotSettings, t: TFunction): RuleCard[] {
  // A limit that is null or 0 counts as not set, because each check below tests for truthiness.
  const { minClaimMinutes: min, maxMinutesPerDay: day, maxMinutesPerWeek: week, minBreakMinutes: gap } = settings
  const duration = (minutes: number) => formatDuration(minutes, t)
  // The rule name picks the translation key, so 'min' reads locations.rulesView.minExplain. A new
  // rule name needs a matching text.
  const card = (label: string, rule: 'min' | 'day' | 'week' | 'break', minutes: number, example: string) => ({
    label,
    value: duration(minutes),
    explanation: t(`locations.rulesView.${rule}Explain`, { time: duration(minutes) }),
    example,
  })
  const cards: RuleCard[] = []

  if (min) {
    // Picks a length to show as too short. A minimum of 120 gives 60, so 18:00–19:00 stands
    // against 18:00–20:00; a minimum of 60 gives 30.
    const tooShort = min > 60 ? min - 60 : Math.max(Math.floor(min / 2), 5)
    const example = t('locations.rulesView.minExample', {
      shortRange: eveningRange(tooShort),
      okRange: eveningRange(min),
    })
    cards.push(card(t('locations.ruleMinClaim'), 'min', min, example))
  }
  if (day) {
    // Splits the daily limit into two bookings, with the first rounded up to a half hour. A limit
    // of 150 gives 75, rounded to 90, and leaves 60 for the second. A limit of 30 rounds to 30,
    // which leaves nothing over, so the text with a single booking is used.
    const first = Math.ceil(day / 2 / 30) * 30
    const example =
      first < day
        ? t('locations.rulesView.dayExample', { first: duration(first), second: duration(day - first) })
        : t('locations.rulesView.dayExampleOne', { time: duration(day) })
    cards.push(card(t('locations.rulePerDay'), 'day', day, example))
  }
  if (week) {
    const example = t('locations.rulesView.weekExample', { time: duration(week) })
    cards.push(card(t('locations.rulePerWeek'), 'week', week, example))
  }
  if (gap) {
    // The break is counted from the end of the evening's booking: with 90 minutes, a booking that
    // ends at 20:00 allows the next from 21:30.
    const times = { end: formatMinuteOfDay(EVENING_END), next: formatMinuteOfDay(EVENING_END + gap) }
    cards.push(card(t('locations.ruleBreak'), 'break', gap, t('locations.rulesView.breakExample', times)))
  }
  if (settings.maxBookingsAhead) {
    // A plain number of bookings, so it is shown as it is and not passed through the duration
    // format.
    const count = settings.maxBookingsAhead
    cards.push({
      label: t('locations.ruleAhead'),
      value: String(count),
      explanation: t('locations.rulesView.aheadExplain', { count }),
      example: t('locations.rulesView.aheadExample', { count }),
    })
  }
  return cards
}

/** The rules that every clan has, even if switched off. */
function standingCards(settings: SpotSettings, today: Date, t: TFunction): RuleCard[] {
  const { bookingDaysAhead: count, maxClaimMinutes: longest, noShowMinutes: noShow, reminderMinutes: lead } = settings
  const duration = (minutes: number) => formatDuration(minutes, t)
  const dayLater = (days: number) => formatDate(addDays(today, days), DATE_FORMATS.DATE_MONTH)
  // Midnight itself already counts as the next day: a longest claim of 360 minutes ends at 1080 +
  // 360 = 1440, shown as 00:00 with the remark. At 330 the range ends at 23:30 and gets none.
  const nextDay = EVENING_START + longest >= DAY_MINUTES ? ` ${t('locations.rulesView.nextDay')}` : ''
  // Stands in for a rule whose minutes are null or 0, so the card stays in its place in the list.
  const off = (rule: 'noShow' | 'reminder') => ({
    label: t(`locations.rulesView.${rule}Label`),
    value: t('locations.rulesView.off'),
    explanation: t(`locations.rulesView.${rule}OffExplain`),
  })

  // The no-show example adds its minutes to the start, while the reminder example subtracts the
  // lead from both ends of the booking: a lead of 30 gives 17:30 and 19:30 for 18:00–20:00.
  return [
    {
      label: t('locations.rulesView.daysAheadLabel'),
      value: t('locations.rulesView.days', { count }),
      explanation: t('locations.rulesView.daysAheadExplain', { count }),
      example: t('locations.rulesView.daysAheadExample', { today: dayLater(0), last: dayLater(count) }),
    },
    {
      label: t('locations.settingMaxClaim'),
      value: duration(longest),
      explanation: t('locations.rulesView.maxClaimExplain', { time: duration(longest) }),
      example: t('locations.rulesView.maxClaimExample', { range: eveningRange(longest) + nextDay }),
    },
    noShow
      ? {
          label: t('locations.rulesView.noShowLabel'),
          value: duration(noShow),
          explanation: t('locations.rulesView.noShowExplain', {
            time: duration(noShow),
            button: t('locations.confirmOnSpot'),
          }),
          example: t('locations.rulesView.noShowExample', {
            start: formatMinuteOfDay(EVENING_START),
            drop: formatMinuteOfDay(EVENING_START + noShow),
          }),
        }
      : off('noShow'),
    lead
      ? {
          label: t('locations.rulesView.reminderLabel'),
          value: duration(lead),
          explanation: t('locations.rulesView.reminderExplain', { time: duration(lead) }),
          example: t('locations.rulesView.reminderExample', {
            range: eveningRange(EVENING_END - EVENING_START),
            start: formatMinuteOfDay(EVENING_START - lead),
            end: formatMinuteOfDay(EVENING_END - lead),
          }),
        }
      : off('reminder'),
  ]
}
