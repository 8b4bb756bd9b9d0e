/*
 * Checks the explanation texts and formulas against fixed English output for one party, one type
 * and one report row. `explained` assembles these fixtures into a full explanation with overrides
 * for a single test, and `lines` flattens a step's formulas into strings, so an expectation reads
 * like the arithmetic on the card. The fixture numbers depend on each other, so changing one
 * usually shifts several expected strings.
 */
import { beforeAll, expect, test } from 'vitest'
import type {
  DropSplitReportRow,
  DropSplitSettings,
  SplitExplanation,
  SplitPreviewParty,
  SplitPreviewType,
} from '@/api/records/dropSplit'
import { i18n, switchLanguage } from '@/locales/i18n'
import { describeDamageMultiplier } from '../preview/describe'
import { makeSplitExplainer } from './explainer'
import { type CalcStep, damageStep, goldStep, pointsStep } from './partySteps'

/**
 * Taken before the language is switched, so the tests rely on this function answering in whatever
 * language is set later.
 */
const { t } = i18n
beforeAll(() => switchLanguage('en'))

const topParties = [{ partyId: 1, title: 'Owls', damage: 2000 }]
/**
 * Against the clan references of 2000 and 1000 in `explained`, these strengths give the shares
 * 1600 / 2000 = 0.8 and 500 / 1000 = 0.5.
 */
const PVP = { metric: 'PVP_DAMAGE', strength: 1600, share: 0.8, topParties } as const
const PVE = { metric: 'PVE_DAMAGE', strength: 500, share: 0.5, topParties } as const

const TYPE: SplitPreviewType = {
  partyTypeId: 1,
  title: 'Mages',
  icon: null,
  metric: 'PVP_DAMAGE',
  mode: 'DAMAGE',
  reference: 'CLAN_TOP',
  coefficient: 0.8,
  manualCoefficient: 1,
  parts: [PVP],
}
/**
 * With half the weight on its own play, 0.5 × 0.8 + 0.5 × (4000 / 2000) = 1.4, which is the new
 * multiplier and also exactly the upper bound.
 */
const PARTY: SplitPreviewParty = {
  partyId: 1,
  partyTypeId: 1,
  title: 'Owls',
  damage: 0,
  pvpDamage: 4000,
  pveDamage: 850,
  damageMultiplierNow: 1,
  damageMultiplierNew: 1.4,
  goldNow: null,
  goldNew: null,
}
/**
 * 50 × 80% × 1.256 × 100% is 50.24, shown as 50, and 50 × 100 gold plus the bonus of 300 gives the
 * 5300 earned.
 */
const ROW: DropSplitReportRow = {
  id: 1,
  partyInfo: { title: 'Owls', partyType: { id: 1, icon: 'ARCHMAGE' } },
  initialNumberOfPoints: 50,
  boostScore: 80,
  partyTypeMultiplier: 1.256,
  dropPointsMultiplier: 100,
  totalNumberOfPoints: 50,
  goldEarned: 5300,
  classBonusGold: 300,
}

function explained(settings: Partial<DropSplitSettings> = {}, type: Partial<SplitPreviewType> = {}): SplitExplanation {
  // Overrides are spread last and replace whole fields, so a test that passes `parts` has to give
  // the full list.
  return {
    settings: {
      topCount: 1,
      pveTopCount: null,
      ownPlayWeight: 50,
      minCoefficient: 0.5,
      maxCoefficient: 1.4,
      types: [],
      ...settings,
    },
    preview: {
      parties: [PARTY],
      types: [{ ...TYPE, ...type }],
      references: [
        { ...PVP, strength: 2000 },
        { ...PVE, strength: 1000 },
      ],
      topParty: null,
      goldPerPointNew: 100,
      fallbackToManual: false,
      report: { data: [ROW], cmsList: [], goldPerPoint: 100 },
    },
  }
}

/**
 * The last item has no operator after it; `join` turns that undefined into an empty string, and
 * `trim` removes the space left behind.
 */
const lines = (step: CalcStep | undefined) =>
  step?.formulas.map(({ items, operators }) =>
    items
      .flatMap(({ value }, index) => [value, operators[index]])
      .join(' ')
      .trim(),
  )

test.each<[Partial<SplitPreviewType>, string]>([
  [{ metric: null }, 'No damage: ×1.00'],
  [{ metric: 'SUPPORT' }, '100% of 1.0'],
  [{ parts: [{ ...PVP, strength: 0 }] }, 'No damage yet'],
  [{ reference: 'TYPE_TOP' }, 'Compared with its own top: the type 1.0 = 1.6k PVP'],
  [{}, '1.6k ÷ 2k PVP'],
  [{ parts: [PVP, PVE] }, '1.6k ÷ 2k PVP = ×0.80\n500 ÷ 1k PVE = ×0.50\n→ the mean of both'],
])('how a type is counted: %j', (type, text) => {
  const { preview, settings } = explained()
  expect(makeSplitExplainer(preview, settings, t).howOfType({ ...TYPE, ...type })).toBe(text)
})

test('a bound is reported only when it held the multiplier back', () => {
  // At weight 50 the mix comes to 1.4 by itself, so the party sits on the bound without a warning.
  // At weight 100 its own ×2.00 counts alone and is cut to 1.40, and the note about mixing goes as
  // well.
  expect(damageStep(explained(), PARTY, t).warning).toBeUndefined()
  expect(damageStep(explained({ ownPlayWeight: 100 }), PARTY, t)).toMatchObject({
    notes: [],
    warning: 'It came to ×2.00, but the settings bound is ×1.40.',
  })
})

test("a party is measured by its type's yardstick, or by the clan's PVP without a type", () => {
  // The type's top is 1600, giving 4000 / 1600 = 2.5; without a type the clan's 2000 applies and
  // gives 2.
  const ownTop = explained({}, { reference: 'TYPE_TOP' })
  expect(lines(damageStep(ownTop, PARTY, t))).toEqual(['4k ÷ 1.6k = ×2.50'])
  expect(lines(damageStep(ownTop, { ...PARTY, partyTypeId: null }, t))).toEqual(['4k ÷ 2k = ×2.00'])

  expect(describeDamageMultiplier(ROW, makeSplitExplainer(ownTop.preview, ownTop.settings, t), t)).toEqual({
    summary: '4k PVP',
    lines: [
      '4k PVP ÷ 1.6k (the type 1.0) = ×2.50',
      'Damage multiplier with the type and the bounds: ×1.40',
      'Not counted: 850 PVE',
    ],
  })
})

test('points name the bonuses that still exist and the factors that count', () => {
  const explanation = explained({
    bonuses: [{ id: 'a', name: 'Hero', points: 5 }],
    hiddenColumns: ['damageMultiplier'],
  })
  // The 10 extra points are already inside the 50, which leaves 40 from events. The id `a` appears
  // twice and the unknown id is skipped, hence `Hero ×2`.
  const step = pointsStep(explanation, { ...ROW, extraPoints: 10, extraBonusIds: ['a', 'removed', 'a'] }, t)
  expect(lines(step)).toEqual(['40 + 10 = 50', '50 × 80% × 1.26 × 100% = 50'])
  expect(step.formulas[0]?.items[1]?.hint).toBe('Hero ×2')
})

test('gold counts the class bonus once', () => {
  const step = goldStep(explained(), ROW, t)
  expect([step?.result, lines(step)]).toEqual(['5 300', ['50 × 100 + 300 = 5 300']])
  expect(goldStep(explained(), { ...ROW, goldEarned: null }, t)).toBeUndefined()
})
