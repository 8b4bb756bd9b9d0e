import { useSyncExternalStore, type ReactNode } from 'react'
import { translationLoadState } from '@/locales/translationLoadState'
import { getStoredLanguage } from '@/store/preferences'
import { DEFAULT_LANGUAGE } from '@/utils/languages'
import { ErrorPage } from './ErrorPage'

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

export function TranslationsGuard({ children }: { children: ReactNode }) {
  const hasFailed = useSyncExternalStore(translationLoadState.subscribe, translationLoadState.getSnapshot)
  if (!hasFailed) return children

  return <ErrorPage {...TRANSLATION_FALLBACK_TEXTS[getStoredLanguage() ?? DEFAULT_LANGUAGE]} />
}
