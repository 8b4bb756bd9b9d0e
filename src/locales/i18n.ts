import { createInstance, type TFunction } from 'i18next'
import { initReactI18next } from 'react-i18next'
import { reportTranslationLoad } from './translationLoadState'

export type { MessageKey, MessageListKey } from './keys'

const NAMESPACE = 'translation'
const FALLBACK_LANGUAGE = 'en'

export const CATALOGUES = {
  en: () => import('./en/translation'),
  uk: () => import('./uk/translation'),
  ru: () => import('./ru/translation'),
}

export type CatalogueLanguage = keyof typeof CATALOGUES

/** Holds no language and no texts until the first `switchLanguage`. */
export const i18n = createInstance()

void i18n.use(initReactI18next).init({
  resources: {},
  initAsync: false,
  fallbackLng: FALLBACK_LANGUAGE,
  nsSeparator: false,
  interpolation: { escapeValue: false },
  react: { useSuspense: false, bindI18nStore: 'added' },
  // The catalogues are complete, so nobody downloads English for the fallback's sake until a text does go missing.
  saveMissing: true,
  missingKeyHandler: fetchFallback,
})

let fallbackRequested = false

function fetchFallback(): void {
  if (fallbackRequested || !i18n.resolvedLanguage) return
  fallbackRequested = true
  // Without English the key itself shows, which is no reason to stop the page.
  loadCatalogue(FALLBACK_LANGUAGE).catch(() => undefined)
}

export const hasCatalogue = (language: CatalogueLanguage) => i18n.hasResourceBundle(language, NAMESPACE)

async function loadCatalogue(language: CatalogueLanguage): Promise<void> {
  if (hasCatalogue(language)) return
  const { translation } = await CATALOGUES[language]()
  // By default the whole catalogue would be copied through JSON, while the user waits for the first page.
  i18n.addResourceBundle(language, NAMESPACE, translation, false, false, { skipCopy: true })
}

let wantedLanguage: CatalogueLanguage | undefined

function retryWhenOnline() {
  const retry = () => wantedLanguage && void switchLanguage(wantedLanguage)
  window.addEventListener('online', retry, { once: true })
}

/**
 * Loads a language and makes it the interface's. Never rejects: a failed load raises `translationLoadState` until the
 * network is back.
 */
export async function switchLanguage(language: CatalogueLanguage): Promise<void> {
  wantedLanguage = language
  try {
    await loadCatalogue(language)
  } catch {
    if (wantedLanguage !== language) return
    reportTranslationLoad(true)
    retryWhenOnline()
    return
  }
  // A slow download must not undo a later choice.
  if (wantedLanguage !== language) return
  await i18n.changeLanguage(language)
  document.documentElement.lang = language
  reportTranslationLoad(false)
}

/** A translator for a named language, whatever the interface shows. Rejects when its catalogue cannot be loaded. */
export async function loadTranslator(language: CatalogueLanguage): Promise<TFunction> {
  await loadCatalogue(language)
  return i18n.getFixedT(language)
}
