/*
 * Decides between the program and an error page by the state of the translations. The load state
 * is an outside store, and subscribing to it redraws the guard when a load fails or recovers.
 */
import { useSyncExternalStore, type ReactNode } from 'react'
import { i18n } from '@/locales/i18n'
import { translationLoadState } from '@/locales/translationLoadState'
import { getStoredLanguage } from '@/store/preferences'
import { DEFAULT_LANGUAGE } from '@/utils/languages'
import { ErrorPage } from './ErrorPage'
import styles from './ErrorPage.module.css'

/**
 * Built into the code, since these texts are needed just when the catalogue is not there.
 */
const TRANSLATION_FALLBACK_TEXTS = {
  uk: {
    title: 'Не вдалося завантажити тексти застосунку',
    description: "Перевірте з'єднання з інтернетом і перезавантажте сторінку.",
    reloadLabel: 'Перезавантажити',
  },
  ru: {
    title: 'Не удалось загрузить тексты приложения',
    description: 'Проверьте подключение к интернету и перезагрузите страницу.',
    reloadLabel: 'Перезагрузить',
  },
  en: {
    title: "Couldn't load the app's texts",
    description: 'Check your internet connection and reload the page.',
    reloadLabel: 'Reload',
  },
}

/** A program that is already up waits behind the error page, with all that was typed, for its new language to arrive. */
export function TranslationsGuard({ children }: { children: ReactNode }) {
  const hasFailed = useSyncExternalStore(translationLoadState.subscribe, translationLoadState.getSnapshot)

  // Before a first language has loaded, the children are not mounted: a failure shows the error
  // page alone, and a load still running shows nothing. Later failures only hide them, which keeps
  // their state.
  return (
    <>
      {hasFailed && <ErrorPage {...TRANSLATION_FALLBACK_TEXTS[getStoredLanguage() ?? DEFAULT_LANGUAGE]} />}
      {i18n.resolvedLanguage && (
        <div hidden={hasFailed} className={styles.program}>
          {children}
        </div>
      )}
    </>
  )
}
