/*
 * Converts the column settings between their stored shape and the form's. Storage lists the hidden
 * columns while a form switch is on for a shown one, so both directions invert. Class bonuses are
 * split into a list of chosen classes and a map of figures, and joined again for saving.
 */
import type { CharacterClass } from '@tarnwick/common'
import type { ClassBonus, DropSplitColumnSettings } from '@/api/records/dropSplit'
import { DEFAULT_CLASS_BONUS, DROP_SPLIT_FACTORS, listClassBonuses } from '../method'

/**
 * Derived from the list, so a factor added there reaches the form type too.
 */
type FactorKey = (typeof DROP_SPLIT_FACTORS)[number]['key']

export type ColumnsFormValues = Partial<Record<FactorKey, boolean>> & {
  classBonusClasses: CharacterClass[]
  /** Keeps what was typed for a class taken out of the select, and lacks what was never typed. */
  classBonuses: Partial<Record<CharacterClass, Partial<ClassBonus>>>
}

/**
 * With hiddenColumns missing, `!undefined` is true and each switch starts on.
 */
export function toFormValues({ hiddenColumns, classBonuses }: DropSplitColumnSettings): ColumnsFormValues {
  return {
    ...Object.fromEntries(DROP_SPLIT_FACTORS.map(({ key }) => [key, !hiddenColumns?.includes(key)])),
    classBonusClasses: listClassBonuses(classBonuses).map(({ characterClass }) => characterClass),
    classBonuses: classBonuses ?? {},
  }
}

/**
 * Only chosen classes are saved, so figures kept for a deselected class are dropped here. `??`
 * keeps a typed 0 and fills in the default only where a figure is missing.
 */
export function toColumnSettings(values: ColumnsFormValues): DropSplitColumnSettings {
  const bonusOf = (characterClass: CharacterClass): ClassBonus => ({
    threshold: values.classBonuses[characterClass]?.threshold ?? DEFAULT_CLASS_BONUS.threshold,
    amount: values.classBonuses[characterClass]?.amount ?? DEFAULT_CLASS_BONUS.amount,
  })
  // A switch without a value counts as off, so its key lands among the hidden columns.
  return {
    hiddenColumns: DROP_SPLIT_FACTORS.map(({ key }) => key).filter((key) => !values[key]),
    classBonuses: Object.fromEntries(values.classBonusClasses.map((chosen) => [chosen, bonusOf(chosen)])),
  }
}
