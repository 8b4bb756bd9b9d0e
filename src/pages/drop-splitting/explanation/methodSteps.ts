/*
 * Describes the calculation in general as three cards of word formulas, for the party multiplier,
 * the points and the gold, without any party's numbers. The explanation still shapes them:
 * switched-off factors drop out of the formulas, and the weight and bounds from the settings fill
 * the notes.
 */
import type { TFunction } from 'i18next'
import type { SplitExplanation } from '@/api/records/dropSplit'
import type { MessageKey } from '@/locales/i18n'
import { switchedOffFactors } from '../method'
import { type CalcStep, type Formula, multiplyingFactors } from './partySteps'

/**
 * Cuts the term names out of the message keys, so a name without a matching message fails to
 * type-check.
 */
type TermOf<Key> = Key extends `drop_split_beta.how_f.${infer Name}` ? Name : never
type Term = TermOf<MessageKey>

/** The steps of the method that are the same for every party, as formulas in words. */
export function methodSteps(explanation: SplitExplanation, t: TFunction): Omit<CalcStep, 'result'>[] {
  const { ownPlayWeight: own, minCoefficient: min, maxCoefficient: max } = explanation.settings
  const term = (name: Term) => ({ label: t(`drop_split_beta.how_f.${name}`) })
  // Appends the equals sign itself, so callers pass just the operators before it. Three names with
  // `+` give `+` and `=`, one operator fewer than the items.
  const line = (names: Term[], ...operators: string[]): Formula => ({
    items: names.map(term),
    operators: [...operators, '='],
  })

  // Without event attendance the points begin from a flat start, so the line for a single event
  // goes and one sum remains.
  const totalLines = switchedOffFactors(explanation).includes('eventAttendance')
    ? [line(['flat_start', 'extra_points', 'total_points'], '+')]
    : [
        line(['people', 'points_per_person', 'bonus_penalty', 'event_points'], '×', '±'),
        line(['events_sum', 'extra_points', 'total_points'], '+'),
      ]
  // With no factors left, the final line shrinks to total points = final points.
  const factors = multiplyingFactors(explanation).map((factor) => ({ label: t(`drop_split_beta.factor_${factor}`) }))
  const finalLine = {
    items: [term('total_points'), ...factors, term('final_points')],
    operators: [...factors.map(() => '×'), '='],
  }

  return [
    {
      title: t('drop_split_beta.how_step_party'),
      formulas: [line(['party_damage', 'reference', 'party_multiplier'], '÷')],
      notes: [t('drop_split_beta.how_note_own', { own }), t('drop_split_beta.how_note_bounds', { min, max })],
    },
    {
      title: t('drop_split_beta.how_step_points'),
      formulas: [...totalLines, finalLine],
      notes: [t('drop_split_beta.how_note_round')],
    },
    {
      title: t('drop_split_beta.how_step_gold'),
      formulas: [
        line(['amount', 'class_bonuses', 'rest'], '−'),
        line(['rest', 'all_final_points', 'gold_per_point'], '÷'),
        line(['final_points', 'gold_per_point', 'class_bonus', 'party_gold'], '×', '+'),
      ],
      notes: [],
    },
  ]
}
