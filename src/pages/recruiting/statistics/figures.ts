/*
 * Prepares recruiting totals for display without drawing anything. funnelStages splits the forms
 * into three successive breakdowns whose segments carry ready labels and colours, and classRows
 * reduces the class distribution to sorted rows with a scale for their bars.
 */
import { isCharacterClass } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { ClassDistribution, FormTotals } from '@/api/records/recruiting'

export const RECRUITING_STATISTICS_COLORS = {
  success: '#10b981',
  muted: '#6b7280',
  warning: '#f59e0b',
  purple: '#8b5cf6',
  danger: '#ef4444',
} as const

export interface Segment {
  label: string
  count: number
  color: string
}

export interface FunnelStage {
  title: string
  hint: string
  segments: Segment[]
}

/** Each share is rounded by itself, so they need not add up to 100. */
function withShares(parts: [name: string, count: number, color: string][]): Segment[] {
  // Shares are relative to the parts passed in, not to a total from the server. Counts of 8 and 2
  // give 80% and 20%; when the sum is 0 the label says 0%, as dividing would give NaN.
  const sum = parts.reduce((total, [, count]) => total + count, 0)
  return parts.map(([name, count, color]) => ({
    label: `${name} (${sum > 0 ? Math.round((count * 100) / sum) : 0}%)`,
    count,
    color,
  }))
}

/**
 * Each stage breaks down one part of the stage before: all forms, then the filled ones, then the
 * closed ones. The closed count in the second stage is read from the data and not added up from
 * the third stage's outcomes.
 */
export function funnelStages({ filled, abandoned }: FormTotals, t: TFunction): FunnelStage[] {
  const { success, muted, warning, purple, danger } = RECRUITING_STATISTICS_COLORS
  const { pending, completed } = filled
  return [
    {
      title: t('telegram_bots.recruitment.stats.created_forms'),
      hint: t('telegram_bots.recruitment.stats.created_forms_hint'),
      segments: withShares([
        [t('telegram_bots.recruitment.stats.filled'), filled.count, success],
        [t('telegram_bots.recruitment.stats.abandoned'), abandoned.count, muted],
      ]),
    },
    {
      title: t('telegram_bots.recruitment.stats.filled_forms'),
      hint: t('telegram_bots.recruitment.stats.filled_forms_hint'),
      segments: withShares([
        [t('telegram_bots.recruitment.stats.pending'), pending.count, warning],
        [t('telegram_bots.recruitment.stats.closed'), completed.count, purple],
      ]),
    },
    {
      title: t('telegram_bots.recruitment.stats.closed_forms'),
      hint: t('telegram_bots.recruitment.stats.closed_forms_hint'),
      segments: withShares([
        [t('telegram_bots.recruitment.stats.helped'), completed.helped, success],
        [t('telegram_bots.recruitment.stats.not_helped'), completed.notHelped, danger],
        [t('telegram_bots.recruitment.stats.recreated'), completed.recreated, warning],
      ]),
    },
  ]
}

/** The classes that anybody asked for, the most wanted first, and the percentage that fills a whole bar. */
export function classRows(distribution: ClassDistribution | null | undefined) {
  // Names that are not a known class are dropped along with zero counts, and the check also
  // narrows the string key to the class type.
  const rows = Object.entries(distribution ?? {})
    .flatMap(([name, { count, percentage }]) =>
      isCharacterClass(name) && count > 0 ? [{ characterClass: name, percentage }] : [],
    )
    .toSorted((a, b) => b.percentage - a.percentage)
  // Sorting has put the largest percentage first. The floor of 1 gives an empty list a scale above
  // zero and keeps tiny shares from looking large: with a maximum of 0.5, the scale stays 1.
  return { rows, maxPercentage: Math.max(rows[0]?.percentage ?? 0, 1) }
}
