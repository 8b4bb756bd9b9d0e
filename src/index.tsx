import '@/components/styles/global.css'
import { createRoot } from 'react-dom/client'
import { applyStoredAppScale } from '@/store/appScale'
import { isDesktopApp } from '@/store/desktopBridge'
import { App } from './shell/App'
import { ErrorBoundary } from './shell/errors/ErrorBoundary'
import { TranslationsGuard } from './shell/errors/TranslationsGuard'
import { installChunkReloadGuard } from './shell/startup/chunkReloadGuard'
import { followSession } from './shell/startup/followSession'
import { rewriteHashRoute } from './shell/startup/hashRoute'
import { applyLanguageRule } from './shell/startup/languageRule'
import { installSideButtonGuard } from './shell/startup/sideButtonGuard'

async function start() {
  if (!isDesktopApp()) rewriteHashRoute()
  applyStoredAppScale()
  installSideButtonGuard()

  // The static loading screen stays up until the texts are there. A catalogue that fails to load
  // has a page of its own, so the chunk-reload guard only starts afterwards.
  await applyLanguageRule()
  installChunkReloadGuard()
  followSession()

  const root = document.getElementById('root')
  if (!root) throw new Error('The page has no root element')

  createRoot(root).render(
    <ErrorBoundary>
      <TranslationsGuard>
        <App />
      </TranslationsGuard>
    </ErrorBoundary>,
  )
}

void start()
