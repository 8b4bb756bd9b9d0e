/*
 * Builds the currency choices for both budget forms, Adena first, with each label doubling as the
 * text of its avatar.
 */
import { Currency } from '@tarnwick/common'
import { useCurrency } from '@/hooks/useCurrency'
import { budgetUnitName } from './amounts'

export function useCurrencyOptions() {
  const { currencyIcon, ownGoldName } = useCurrency()
  return [Currency.ADENA, Currency.GOLD].map((value) => {
    const label = budgetUnitName(value, ownGoldName)
    return { value, label, avatar: { src: currencyIcon(value), text: label } }
  })
}
