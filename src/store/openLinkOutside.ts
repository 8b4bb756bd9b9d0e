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
