import { Currency } from '@tarnwick/common'
import type { Budget } from '@/api/records/budget'
import { formatAbbreviatedShort } from '@/utils/numbers'

/** The budget names its units as the game does, in every language. */
export function budgetUnitName(currency: string, ownGoldName: string | undefined): string {
  return currency === Currency.GOLD ? (ownGoldName ?? 'Gold') : 'Adena'
}

export function formatBudgetAmount(amount: number, currency: string, ownGoldName: string | undefined): string {
  return `${formatAbbreviatedShort(amount)} ${budgetUnitName(currency, ownGoldName)}`
}

/** Percent; above 100 when more than the target came in. */
export function budgetProgress({
  currentAmount,
  targetAmount,
}: Pick<Budget, 'currentAmount' | 'targetAmount'>): number {
  return targetAmount > 0 ? Math.round((currentAmount / targetAmount) * 100) : 0
}

export function partyProgress(contributed: number, asked: number): number {
  return asked > 0 ? Math.min((contributed / asked) * 100, 100) : 0
}
