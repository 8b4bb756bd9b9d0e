import type { TFunction } from 'i18next'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { i18n, loadTranslator, type CatalogueLanguage } from './i18n'

/**
 * The translator of a named language, such as that of a previewed Telegram chat. The interface's own stands in when no
 * language is named, while the named one loads, and if it cannot be loaded.
 */
export function useTranslator(language?: CatalogueLanguage): TFunction {
  const { t } = useTranslation()
  const [loaded, setLoaded] = useState<{ language: CatalogueLanguage; t: TFunction } | undefined>(() =>
    language && i18n.hasResourceBundle(language, 'translation') ? { language, t: i18n.getFixedT(language) } : undefined,
  )

  useEffect(() => {
    if (!language) return
    let wanted = true
    loadTranslator(language).then(
      (translator) => wanted && setLoaded({ language, t: translator }),
      () => undefined,
    )
    return () => {
      wanted = false
    }
  }, [language])

  return loaded && loaded.language === language ? loaded.t : t
}
