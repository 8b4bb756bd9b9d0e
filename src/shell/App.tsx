/*
 * Builds the program's frame by nesting its providers around the routes. The error boundary is
 * outermost, so a render failure in a provider reaches it too. The updater stands outside the
 * router and the toasts, so it shows over whichever route is open but cannot use their contexts.
 */
import { QueryClientProvider } from '@tanstack/react-query'
import { BrowserRouter, HashRouter } from 'react-router'
import { queryClient } from '@/api/queryClient'
import { ToastProvider } from '@/components/Toast/ToastProvider'
import { TitleBarProvider, useTitleBar } from '@/hooks/useTitleBar'
import { isDesktopApp } from '@/store/desktopBridge'
import { AutoUpdater } from './desktop/AutoUpdater'
import { TitleBar } from './desktop/TitleBar'
import { ErrorBoundary } from './errors/ErrorBoundary'
import { AppRoutes } from './routes/AppRoutes'
import { ScrollProvider } from './startup/ScrollProvider'
import { SocketsHandler } from './startup/SocketsHandler'

// The desktop host loads the page from a file, where only the fragment can carry a route.
const Router = isDesktopApp() ? HashRouter : BrowserRouter

/**
 * A component of its own because `App` renders the provider and therefore cannot read its context
 * itself.
 */
function TitleBarSlot() {
  return useTitleBar().isVisible && <TitleBar />
}

export function App() {
  return (
    <ErrorBoundary>
      <TitleBarProvider>
        <TitleBarSlot />
        <ScrollProvider>
          <QueryClientProvider client={queryClient}>
            <ToastProvider>
              <SocketsHandler />
              <Router>
                <AppRoutes />
              </Router>
            </ToastProvider>
            <AutoUpdater />
          </QueryClientProvider>
        </ScrollProvider>
      </TitleBarProvider>
    </ErrorBoundary>
  )
}
