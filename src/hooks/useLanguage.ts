/*
 * Gives components the current language, the choices, and a way to switch or to pick a localized
 * text. The language comes from i18next, so a switch renders the users of the hook again.
 */
import { useTranslation } from 'react-i18next'
import { CATALOGUES, switchLanguage } from '@/locales/i18n'
import { saveLanguage } from '@/store/preferences'
import { prefetchWhenIdle } from '@/utils/idlePrefetch'
import { DEFAULT_LANGUAGE, isLanguageSupported, type Language, SUPPORTED_LANGUAGES } from '@/utils/languages'
import { type LocalizedText, pickLocalized } from '@/utils/text'

const AVAILABLE_LANGUAGES: readonly { code: Language; name: string; nativeName: string }[] = [
  { code: 'en', name: 'English', nativeName: 'English' },
  { code: 'uk', name: 'Ukrainian', nativeName: 'Українська' },
  { code: 'ru', name: 'Russian', nativeName: 'Русский' },
]

// Runs once on import and queues each catalogue for idle loading, ahead of a switch.
for (const load of Object.values(CATALOGUES)) prefetchWhenIdle(load)

/**
 * The choice is saved before the switch starts; the promise is that of the switch.
 */
function changeLanguage(code: Language): Promise<void> {
  saveLanguage(code)
  return switchLanguage(code)
}

function getLanguageInfo(code: string) {
  return AVAILABLE_LANGUAGES.find((language) => language.code === code)
}

export function useLanguage() {
  const { resolvedLanguage } = useTranslation().i18n
  // `resolvedLanguage` can be undefined before i18next has settled on a language, and the default
  // then stands in.
  const currentLanguage = isLanguageSupported(resolvedLanguage) ? resolvedLanguage : DEFAULT_LANGUAGE

  return {
    currentLanguage,
    availableLanguages: AVAILABLE_LANGUAGES,
    supportedLanguages: SUPPORTED_LANGUAGES,
    changeLanguage,
    isLanguageSupported,
    getLanguageInfo,
    // Bound to the language of this render and created anew each time, so it is no stable
    // dependency for a memo or an effect.
    getLocalizedText: (texts: LocalizedText | null | undefined) => pickLocalized(texts, currentLanguage),
  }
}
