/*
 * Starts the page: settles the address and scale, installs the input guards, waits for the
 * language, then renders the app into the root element. Modules run in the order of their imports,
 * so `olderBrowsers` must stay first to run ahead of the rest.
 */
import './shell/startup/olderBrowsers'
import '@/components/styles/global.css'
import { createRoot } from 'react-dom/client'
import { applyStoredAppScale } from '@/store/appScale'
import { isDesktopApp } from '@/store/desktopBridge'
import { App } from './shell/App'
import { ErrorBoundary } from './shell/errors/ErrorBoundary'
import { TranslationsGuard } from './shell/errors/TranslationsGuard'
import { installFileDropGuard } from './shell/startup/fileDropGuard'
import { installFocusKeeper } from './shell/startup/focusKeeper'
import { followSession } from './shell/startup/followSession'
import { rewriteHashRoute } from './shell/startup/hashRoute'
import { installKeyRepeatGuard } from './shell/startup/keyRepeatGuard'
import { applyLanguageRule } from './shell/startup/languageRule'
import { installSideButtonGuard } from './shell/startup/sideButtonGuard'

async function start() {
  // Comes before the first render, so components read the address after this step.
  if (!isDesktopApp()) rewriteHashRoute()
  applyStoredAppScale()
  // These four are called before the wait below, so they do not depend on how long the texts take.
  installSideButtonGuard()
  installKeyRepeatGuard()
  installFocusKeeper()
  installFileDropGuard()

  // The static loading screen stays up until the texts are there, or have failed to load.
  await applyLanguageRule()
  followSession()

  const root = document.getElementById('root')
  if (!root) throw new Error('The page has no root element')

  // The outer boundary also covers errors thrown while rendering the guard. It does not catch what
  // fails in the steps above, which run outside React.
  createRoot(root).render(
    <ErrorBoundary>
      <TranslationsGuard>
        <App />
      </TranslationsGuard>
    </ErrorBoundary>,
  )
}

// Nothing waits for the promise; `void` marks that as intended.
void start()
