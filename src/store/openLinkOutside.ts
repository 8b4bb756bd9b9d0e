import { desktopBridge, isDesktopApp } from './desktopBridge'

/** Opens the address in the user's browser, where the page gets no hold on ours. */
export function openLinkOutside(url: string): void {
  if (isDesktopApp())
    desktopBridge.openExternal(url).catch((error: unknown) => console.error('Could not open the link', error))
  else window.open(url, '_blank', 'noopener,noreferrer')
}
