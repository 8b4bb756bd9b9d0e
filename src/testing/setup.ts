import '@testing-library/jest-dom/vitest'
import { cleanup } from '@testing-library/react'
import { afterEach } from 'vitest'
import { translation } from '@/locales/en/translation'
import { i18n } from '@/locales/i18n'

i18n.addResourceBundle('en', 'translation', translation)
await i18n.changeLanguage('en')

// Some tests under src/ talk to a real server and run without a document.
if (typeof window !== 'undefined') {
  // jsdom has no layout. Whatever depends on one is tested in the browser; these only keep components from throwing.
  window.matchMedia ??= (media) =>
    Object.assign(new EventTarget(), { media, matches: false, onchange: null, addListener() {}, removeListener() {} })
  globalThis.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  }
  Element.prototype.scrollIntoView ??= () => {}
  Element.prototype.scrollTo ??= () => {}

  afterEach(() => {
    cleanup()
    localStorage.clear()
    sessionStorage.clear()
  })
}
