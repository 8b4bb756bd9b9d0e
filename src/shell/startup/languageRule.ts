import { switchLanguage } from '@/locales/i18n'
import { getStoredLanguage, saveLanguage } from '@/store/preferences'
import { isSystemAdmin } from '@/store/session'
import { DEFAULT_LANGUAGE } from '@/utils/languages'

/** The administrator's console is English without touching the stored choice; a first start is Ukrainian. */
export function applyLanguageRule(): Promise<void> {
  if (isSystemAdmin()) return switchLanguage('en')

  const stored = getStoredLanguage()
  if (!stored) saveLanguage(DEFAULT_LANGUAGE)
  return switchLanguage(stored ?? DEFAULT_LANGUAGE)
}
