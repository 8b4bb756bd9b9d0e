import { desktopBridge, isDesktopApp } from './desktopBridge'

/**
 * Opens the address in the user's browser, where the page gets no hold on ours. On the desktop no program may be there
 * for a link of Telegram's, and the answer is then false; a browser never tells.
 */
export async function openLinkOutside(url: string): Promise<boolean> {
  if (!isDesktopApp()) {
    window.open(url, '_blank', 'noopener,noreferrer')
    return true
  }
  try {
    await desktopBridge.openExternal(url)
    return true
  } catch (error) {
    console.error('Could not open the link', error)
    return false
  }
}

/**
 * The same for an address that a request has yet to give. Safari lets a page open a tab only in the very step of a press,
 * so an empty one opens now. It closes again if no address comes, and the answer is then nothing.
 */
export async function openLinkOutsideLater(address: Promise<string | undefined>): Promise<boolean | undefined> {
  const tab = isDesktopApp() ? null : window.open('', '_blank')
  if (tab) tab.opener = null
  const url = await address
  if (!url || tab?.closed) {
    tab?.close()
    return undefined
  }
  if (!tab) return openLinkOutside(url)
  try {
    // Led there by our own page, the tab would tell whose it is.
    const link = tab.document.createElement('a')
    link.href = url
    link.rel = 'noreferrer'
    link.click()
    return true
  } catch {
    // Somebody has used the empty tab for another page, which is out of reach.
    return openLinkOutside(url)
  }
}
