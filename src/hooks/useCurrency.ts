/*
 * Resolves a currency code to a name and a picture, preferring the clan's own for gold.
 */
import { Currency } from '@tarnwick/common'
import { useMemo } from 'react'
import type { CatalogueLanguage } from '@/locales/i18n'
import { useTranslator } from '@/locales/useTranslator'
import { assetUrls } from '@/utils/assets'
import { useMe } from './useMe'

type CurrencyCode = string | null | undefined

/**
 * Letter case does not matter; null and undefined are not gold, so they fall to adena.
 */
const isGold = (currency: CurrencyCode) => currency?.toUpperCase() === Currency.GOLD

/** Names and pictures of the currencies. A clan may give gold its own; whatever is not gold is adena. */
export function useCurrency(language?: CatalogueLanguage) {
  const t = useTranslator(language)
  // Starts no request of its own here, but reads the user already in the query cache. Until one is
  // there, the standard gold name and picture are used.
  const clanData = useMe({ enabled: false }).data?.clanData
  // A name of blanks only becomes undefined, so the translated name takes over.
  const ownGoldName = clanData?.goldName?.trim() || undefined
  const ownGoldIcon = clanData?.goldIcon

  return useMemo(
    () => ({
      ownGoldName,
      currencyIcon: (currency: CurrencyCode): string =>
        isGold(currency) ? ownGoldIcon || assetUrls.currency.gold : assetUrls.currency.adena,
      currencyName: (currency: CurrencyCode): string =>
        isGold(currency) ? (ownGoldName ?? t('drop_splitting.gold')) : t('drop_splitting.adena'),
    }),
    [ownGoldName, ownGoldIcon, t],
  )
}
