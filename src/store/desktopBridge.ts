/*
 * Lets the page talk to the desktop host without first asking whether there is one. Each call
 * looks up `window.hostBridge` afresh and hands its arguments over, and optional chaining skips
 * the call when the host is absent. Opacity is converted on the way, and the members whose result
 * callers rely on supply one of their own when no host answers.
 */
import type { HostBridge } from '@host/messages'

interface DesktopBridge extends Omit<HostBridge, 'onUpdateMessage'> {
  isDesktopApp: () => boolean
  /** From 0 to 100, as the settings keep it. The members that open a window take a fraction. */
  setWindowOpacity: (percent: number) => void
}

/**
 * Read at each call rather than once at import, so a bridge that appears or goes away later is
 * noticed.
 */
const host = () => window.hostBridge

export function isDesktopApp(): boolean {
  return host() !== undefined
}

/** The page's one view of the desktop host. In a browser every member does nothing. */
export const desktopBridge: DesktopBridge = {
  sendNotification: (notification) => host()?.sendNotification(notification),
  setWindowOnTop: (onTop) => host()?.setWindowOnTop(onTop),
  // The settings' 50 reaches the host as 0.5.
  setWindowOpacity: (percent) => host()?.setWindowOpacity(percent / 100),
  setZoomFactor: (factor) => host()?.setZoomFactor(factor),
  isDesktopApp,
  // Without a host the caller still gets a function, so it can unsubscribe without a check.
  on: (channel, callback) => host()?.on(channel, callback) ?? (() => {}),
  setWindowSize: (size) => host()?.setWindowSize(size),
  // Being async, it turns a failure of the host into a rejected promise, which `openLinkOutside`
  // and `openTelegramContact` catch. Without a host it resolves with nothing opened.
  openExternal: async (url) => {
    await host()?.openExternal(url)
  },
  downloadFile: (url) => host()?.downloadFile(url),
  registerOverlayEditShortcuts: (shortcuts) => host()?.registerOverlayEditShortcuts(shortcuts),
  setMainOverlayKind: (kind) => host()?.setMainOverlayKind(kind),
  setOverlayHotspotActive: (active) => host()?.setOverlayHotspotActive(active),
  setWindowPosition: (position) => host()?.setWindowPosition(position),
  setWindowFrame: (framed) => host()?.setWindowFrame(framed),
  minimizeWindow: () => host()?.minimizeWindow(),
  maximizeWindow: () => host()?.maximizeWindow(),
  closeWindow: () => host()?.closeWindow(),
  openGeneralSkillsWindow: (options) => host()?.openGeneralSkillsWindow(options),
  closeGeneralSkillsWindow: () => host()?.closeGeneralSkillsWindow(),
  openPartySkillsWindow: (options) => host()?.openPartySkillsWindow(options),
  closePartySkillsWindow: () => host()?.closePartySkillsWindow(),
  registerSkillShortcuts: (bindings) => host()?.registerSkillShortcuts(bindings),
  registerClanSkillShortcuts: (bindings) => host()?.registerClanSkillShortcuts(bindings),
  registerPersonalSkillShortcuts: (bindings) => host()?.registerPersonalSkillShortcuts(bindings),
  setSkillShortcutsSuspended: (suspended) => host()?.setSkillShortcutsSuspended(suspended),
  broadcastSkillUsage: () => host()?.broadcastSkillUsage(),
  reportExpiredSession: () => host()?.reportExpiredSession(),
  removeListeners: (channel) => host()?.removeListeners(channel),
  isMaximized: async () => (await host()?.isMaximized()) ?? false,
}
