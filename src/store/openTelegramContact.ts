import { desktopBridge, isDesktopApp } from './desktopBridge'

const WEB_LINK_DELAY_MS = 500

export function openTelegramContact(username: string | null | undefined) {
  // The name was typed by a stranger: it must not add parameters or path segments to either link.
  const name = encodeURIComponent(username?.replace('@', '') ?? '')
  if (!name) return
  const appLink = `tg://resolve?domain=${name}`
  const webLink = `https://t.me/${name}`

  if (isDesktopApp()) {
    desktopBridge
      .openExternal(appLink)
      .catch(() => desktopBridge.openExternal(webLink))
      .catch((error: unknown) => console.error('Could not open the Telegram link', error))
    return
  }

  // A browser does not tell whether an app took the link, so the web page opens either way.
  window.location.assign(appLink)
  setTimeout(() => window.open(webLink, '_blank', 'noopener,noreferrer'), WEB_LINK_DELAY_MS)
}
