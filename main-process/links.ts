import { app, shell, type Event } from 'electron'
import { isAppPage } from './environment'
import { onInvoke } from './ipc'

/** Anything else could make the system open a local file or start another program. */
const EXTERNAL_LINK_PROTOCOLS = new Set(['https:', 'http:', 'tg:'])

/** Fails when no program handles the protocol, so that the page can fall back from "tg:" to the web. */
async function openExternalLink(address: unknown): Promise<void> {
  const url = new URL(String(address))
  if (!EXTERNAL_LINK_PROTOCOLS.has(url.protocol)) {
    throw new Error(`Blocked external link with protocol ${url.protocol}`)
  }
  // Windows would not fail, but offer to look for a program in its store.
  if (url.protocol === 'tg:' && !app.getApplicationNameForProtocol(url.href)) throw new Error('Telegram is missing')
  await shell.openExternal(url.href)
}

function openInterceptedLink(address: string) {
  openExternalLink(address).catch((error: unknown) => {
    console.warn('[links]', error instanceof Error ? error.message : String(error))
  })
}

function guardNavigation(event: Event<{ url: string; isMainFrame: boolean }>) {
  // An embedded video redirects inside its own frame, which is none of our business.
  if (!event.isMainFrame || isAppPage(event.url)) return
  event.preventDefault()
  openInterceptedLink(event.url)
}

export function registerLinkHandling() {
  onInvoke('app::open-external', openExternalLink)

  app.on('web-contents-created', (_, contents) => {
    contents.setWindowOpenHandler(({ url }) => {
      openInterceptedLink(url)
      return { action: 'deny' }
    })
    contents.on('will-navigate', guardNavigation)
    contents.on('will-redirect', guardNavigation)
  })
}
