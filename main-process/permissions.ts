import type { Session } from 'electron'

const GRANTED = new Set(['fullscreen', 'clipboard-read', 'clipboard-sanitized-write', 'notifications'])

/**
 * Left alone, Electron grants any page or frame whatever it asks for. An embedded video could listen in, or start another
 * program by navigating to its protocol; our own links go through `openExternalLink`.
 */
export function limitPermissions({ defaultSession }: { defaultSession: Session }) {
  defaultSession.setPermissionRequestHandler((_, permission, answer) => answer(GRANTED.has(permission)))
  // Most features check before they ask, and devices, such as those on USB, only check.
  defaultSession.setPermissionCheckHandler((_, permission) => GRANTED.has(permission))
}
