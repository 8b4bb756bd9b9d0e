/**
 * The language codes as one list, from which both the type and the runtime check derive.
 */
export const SUPPORTED_LANGUAGES = ['en', 'uk', 'ru'] as const
export type Language = (typeof SUPPORTED_LANGUAGES)[number]

export const DEFAULT_LANGUAGE: Language = 'uk'

export function isLanguageSupported(code: unknown): code is Language {
  return SUPPORTED_LANGUAGES.some((language) => language === code)
}
