/*
 * Builds the cards that show how one party came to its damage multiplier, points and gold, with
 * real numbers in the formulas. The end results are read from the preview and the report row; the
 * steps leading to them, such as the shares and the mix before the bounds, are worked out here to
 * make those results readable. `damageStep` takes its yardsticks from the explainer, while
 * `pointsStep` gets its factors from `multiplyingFactors`, which the general description of the
 * method uses too, so both leave out the same switched-off ones. Items and operators are matched
 * by position, so any optional item has to bring its operator along.
 */
import { PartyRoleMetric } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type {
  DamageMetric,
  DropSplitReportRow,
  ExtraPointsBonus,
  SplitExplanation,
  SplitPreviewParty,
  SplitPreviewType,
} from '@/api/records/dropSplit'
import { formatCompact, formatGroupedInteger } from '@/utils/numbers'
import { damageOf, formatTimes, METRIC_LABELS, roundToHundredths, switchedOffFactors } from '../method'
import { makeSplitExplainer, notByDamage } from './explainer'

interface FormulaItem {
  /**
   * Absent in the general description of the method, where the labels alone make up the formula.
   */
  value?: string
  label: string
  hint?: string
}

/** The n-th operator stands after the n-th item; the last item is the result. */
export interface Formula {
  items: FormulaItem[]
  operators: string[]
}

/** One card of a party's calculation. */
export interface CalcStep {
  title: string
  result: string
  formulas: Formula[]
  notes: string[]
  /**
   * Set when a bound from the settings visibly changed the multiplier.
   */
  warning?: string
}

/**
 * The order here is the order of the factors in the formulas, both in words and in numbers.
 */
const MULTIPLYING_FACTORS = ['boostScore', 'typeMultiplier', 'damageMultiplier', 'pointsMultiplier'] as const

export function multiplyingFactors(explanation: SplitExplanation) {
  const switchedOff = switchedOffFactors(explanation)
  return MULTIPLYING_FACTORS.filter((factor) => !switchedOff.includes(factor))
}

/**
 * A party without a type is measured by PVP alone. A type with two parts gives two metrics, and so
 * two divisions and a mean.
 */
export const measuredMetrics = (type: SplitPreviewType | undefined): DamageMetric[] =>
  type ? type.parts.map(({ metric }) => metric) : [PartyRoleMetric.PVP_DAMAGE]

const figure = (value: number, label: string, hint?: string) => ({ value: formatGroupedInteger(value), label, hint })

export function damageStep({ preview, settings }: SplitExplanation, party: SplitPreviewParty, t: TFunction): CalcStep {
  const explainer = makeSplitExplainer(preview, settings, t)
  const type = explainer.typeOf(party.partyTypeId)
  const multiplier = party.damageMultiplierNew
  const head = { title: t('drop_split_beta.factor_damageMultiplier'), result: formatTimes(multiplier) }
  // Manual and support types have no division to show, so the type's own explanation stands in for
  // the formulas.
  if (type && notByDamage(type)) return { ...head, formulas: [], notes: [explainer.howOfType(type)] }

  // Yardsticks of strength 0 are dropped before the division, which would otherwise give Infinity
  // or NaN. The spread keeps the metric and top parties next to the new share for the formulas
  // below.
  const shares = measuredMetrics(type)
    .map((metric) => explainer.yardstickOf(type, metric))
    .filter(({ strength }) => strength > 0)
    .map((yardstick) => ({ ...yardstick, share: damageOf(party, yardstick.metric) / yardstick.strength }))
  // Besides giving the reader a reason, this return keeps the mean below from dividing by a count
  // of zero.
  if (shares.length === 0) return { ...head, formulas: [], notes: [t('drop_split_beta.how_type_no_damage')] }

  const formulas = shares.map(({ metric, strength, topParties, share }) => ({
    operators: ['÷', '='],
    items: [
      {
        value: formatCompact(damageOf(party, metric)),
        label: `${t('drop_split_beta.calc_own_damage')} ${METRIC_LABELS[metric]}`,
      },
      {
        value: formatCompact(strength),
        label: explainer.yardstickName(type),
        hint: t('drop_split_beta.calc_reference_of', {
          count: topParties.length,
          parties: topParties.map(({ title }) => title).join(', '),
        }),
      },
      { value: formatTimes(share), label: t('drop_split_beta.calc_share') },
    ],
  }))

  const own = settings.ownPlayWeight
  const notes: string[] = shares.length > 1 ? [t('drop_split_beta.how_type_mean')] : []
  // At a weight of 100 the type's coefficient has no part in the result, so there is no mix to
  // mention.
  if (type && own < 100) {
    notes.push(t('drop_split_beta.how_party_mix', { own, rest: 100 - own, type: type.coefficient.toFixed(2) }))
  }

  const mean = shares.reduce((sum, { share }) => sum + share, 0) / shares.length
  // Held within 0 to 100 before it becomes a fraction, so the two weights in the mix stay between
  // 0 and 1 and add up to 1.
  const weight = Math.min(Math.max(own, 0), 100) / 100
  // The multiplier before the bounds. With weight 50, a type coefficient of 0.8 and an own mean of
  // 2, it is 0.5 × 0.8 + 0.5 × 2 = 1.4. Without a type the party's own mean counts in full.
  const raw = type ? (1 - weight) * type.coefficient + weight * mean : mean
  // Standing on a bound is not enough for a warning, since the mix may land there by itself. The
  // gap of at least 0.01 ignores differences too small for two decimals: a raw 2.00 against a
  // bound of 1.40 warns, a raw 1.40 does not.
  const isAtBound = multiplier === settings.minCoefficient || multiplier === settings.maxCoefficient
  const warning =
    isAtBound && Math.abs(multiplier - raw) >= 0.01
      ? t('drop_split_beta.calc_clamped', { raw: raw.toFixed(2), bound: multiplier.toFixed(2) })
      : undefined

  return { ...head, formulas, notes, warning }
}

/** "Hero ×2, Scout". The id of a bonus that has since been removed names nothing. */
function bonusNames(bonusIds: string[], bonuses: ExtraPointsBonus[] = []): string {
  // Counted by name, so two bonuses with different ids but the same name merge into one entry. The
  // Map keeps the order in which the names first appear.
  const counts = new Map<string, number>()
  for (const bonusId of bonusIds) {
    const name = bonuses.find(({ id }) => id === bonusId)?.name
    if (name !== undefined) counts.set(name, (counts.get(name) ?? 0) + 1)
  }
  return [...counts].map(([name, count]) => (count > 1 ? `${name} ×${count}` : name)).join(', ')
}

export function pointsStep(explanation: SplitExplanation, row: DropSplitReportRow, t: TFunction): CalcStep {
  const extra = row.extraPoints ?? 0
  // An event counts when it has people or points above zero; missing points are taken as 0, and a
  // row without events gives 0.
  const count = row.cms?.filter(({ people, points }) => people > 0 || (points ?? 0) > 0).length ?? 0
  // `initialNumberOfPoints` already includes the extra points, so they are taken off to show what
  // the events gave: 50 with 10 extra starts from 40. Without event attendance the start is shown
  // as a flat 100.
  const start = switchedOffFactors(explanation).includes('eventAttendance')
    ? figure(100, t('drop_split_beta.calc_flat_start'))
    : figure(
        roundToHundredths(row.initialNumberOfPoints - extra),
        t('drop_split_beta.calc_events_points'),
        t('drop_split_beta.calc_events_count', { count }),
      )
  const total = figure(row.initialNumberOfPoints, t('drop_split_beta.how_f.total_points'))
  const final = figure(row.totalNumberOfPoints, t('drop_split_beta.how_f.final_points'))

  // Needs an entry for each name in `MULTIPLYING_FACTORS`. A missing boost score reads as 0%,
  // while a missing multiplier reads as the neutral 1.
  const values = {
    boostScore: `${row.boostScore ?? 0}%`,
    typeMultiplier: String(roundToHundredths(row.partyTypeMultiplier ?? 1)),
    damageMultiplier: String(roundToHundredths(row.damageMultiplier ?? 1)),
    pointsMultiplier: `${row.dropPointsMultiplier}%`,
  }
  const factors = multiplyingFactors(explanation).map((factor) => ({
    value: values[factor],
    label: t(`drop_split_beta.factor_${factor}`),
  }))

  const names = bonusNames(row.extraBonusIds ?? [], explanation.settings.bonuses)
  const sum = {
    items: [start, figure(extra, t('drop_split_beta.how_f.extra_points'), names), total],
    operators: ['+', '='],
  }
  // When there are no extra points the sum line is left out, so the hint about the events moves
  // from its first item to the total here.
  const product = {
    items: [{ ...total, hint: extra > 0 ? undefined : start.hint }, ...factors, final],
    operators: [...factors.map(() => '×'), '='],
  }

  return {
    title: t('drop_split_beta.how_step_points'),
    result: final.value,
    formulas: extra > 0 ? [sum, product] : [product],
    notes: [t('drop_split_beta.how_note_round')],
  }
}

/** None until an amount is entered. */
export function goldStep({ preview }: SplitExplanation, row: DropSplitReportRow, t: TFunction): CalcStep | undefined {
  // A missing price per point is treated like zero, and either one means there is no gold to
  // explain yet.
  const goldPerPoint = preview.report.goldPerPoint ?? 0
  if (goldPerPoint <= 0 || row.goldEarned === null) return undefined

  // Kept as a list of one or none, so that the same list adds both the item and its `+`, and the
  // operators stay in line with the items.
  const bonus = row.classBonusGold > 0 ? [figure(row.classBonusGold, t('drop_split_beta.how_f.class_bonus'))] : []
  // `goldEarned` already holds the class bonus.
  const gold = figure(row.goldEarned, t('drop_split_beta.how_f.party_gold'))
  // The items read 50 × 100 + 300 = 5 300 with a class bonus; without one the third term is gone.
  const items = [
    figure(row.totalNumberOfPoints, t('drop_split_beta.how_f.final_points')),
    figure(goldPerPoint, t('drop_split_beta.how_f.gold_per_point')),
    ...bonus,
    gold,
  ]
  return {
    title: t('drop_split_beta.how_step_gold'),
    result: gold.value,
    formulas: [{ items, operators: ['×', ...bonus.map(() => '+'), '='] }],
    notes: [],
  }
}
