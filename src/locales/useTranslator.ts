import type { TFunction } from 'i18next'
import { useEffect, useMemo } from 'react'
import { useTranslation } from 'react-i18next'
import { hasCatalogue, i18n, loadTranslator, type CatalogueLanguage } from './i18n'

/**
 * The translator of a named language, such as that of a previewed Telegram chat. The interface's own stands in when no
 * language is named, and until the named one has loaded, which may be by somebody else's request.
 */
export function useTranslator(language?: CatalogueLanguage): TFunction {
  const { t } = useTranslation()
  useEffect(() => {
    if (language) loadTranslator(language).catch(() => undefined)
  }, [language])

  const isLoaded = language !== undefined && hasCatalogue(language)
  return useMemo(() => (isLoaded ? i18n.getFixedT(language) : t), [isLoaded, language, t])
}
