import { switchLanguage } from '@/locales/i18n'
import { getStoredLanguage, saveLanguage } from '@/store/preferences'
import { isSystemAdmin } from '@/store/session'
import { DEFAULT_LANGUAGE, type Language } from '@/utils/languages'

/** The administrator's console is English without touching the stored choice; a first start is Ukrainian. */
function ruledLanguage(): Language {
  if (isSystemAdmin()) return 'en'

  const stored = getStoredLanguage()
  if (!stored) saveLanguage(DEFAULT_LANGUAGE)
  return stored ?? DEFAULT_LANGUAGE
}

export function applyLanguageRule(): Promise<void> {
  const language = ruledLanguage()
  // Browsers decide whether to offer a translation as soon as the document is parsed, before the texts are there.
  document.documentElement.lang = language
  return switchLanguage(language)
}
