// Every message between a page and the host. The host, the bridge script and the pages are all typed from these
// tables, so this file imports nothing from Electron or Node.
import type { ClanSkillType } from '@tarnwick/common'

export const OVERLAY_KINDS = ['party', 'clan', 'general'] as const
export type OverlayKind = (typeof OVERLAY_KINDS)[number]
/** The overlays that the main window itself can turn into. */
export type MainOverlayKind = Exclude<OverlayKind, 'general'>
/** The pages that the host opens in windows of their own. */
export const HOST_OVERLAY_ROUTES = { general: '/general-skills-window', party: '/party-skills-window' } as const

export type Point = { x: number; y: number }
/** Whole screen pixels; `x` and `y` are the top-left corner on the virtual desktop. */
export type Bounds = Point & { width: number; height: number }
export type WindowSize = { width?: number; height?: number; maximize?: boolean }
/** `opacity` is a fraction from 0 to 1. */
export type OverlayWindowOptions = Partial<Bounds> & { opacity?: number }
export type SystemNotification = { title: string; body: string }

// Accelerators travel as the page captured them, for example "Ctrl+Alt+1".
export type OverlayEditShortcuts = Partial<Record<OverlayKind, string | null>>
export const DEFAULT_OVERLAY_EDIT_SHORTCUTS = {
  party: 'Ctrl+Alt+1',
  clan: 'Ctrl+Alt+2',
  general: 'Ctrl+Alt+3',
} satisfies OverlayEditShortcuts
export type SkillBinding = { skillId: number; accelerator: string }
export type ClanSkillBinding = { type: ClanSkillType; accelerator: string }

export type UpdateProgress = { bytesPerSecond: number; percent: number; transferred: number; total: number }
export type UpdateStatus =
  | { event: 'CHECKING' | 'AVAILABLE' | 'NOT_AVAILABLE' | 'DOWNLOADED' }
  | { event: 'ERROR'; data: { error: string } }
  | { event: 'PROGRESS'; data: { progress: UpdateProgress } }

/** Page to host, without a reply. */
export type SentMessages = {
  'app::notification': [notification: SystemNotification]
  'app::set-window-on-top': [onTop: boolean]
  'app::set-window-opacity': [opacity: number]
  'app::set-window-size': [size: WindowSize]
  'app::set-window-position': [position: Point]
  'app::set-window-frame': [framed: boolean]
  'app::minimize-window': []
  'app::maximize-window': []
  'app::close-window': []
  'app::download-file': [url: string]
  'app::register-overlay-edit-shortcuts': [shortcuts: OverlayEditShortcuts]
  'app::set-main-overlay-kind': [kind: MainOverlayKind | null]
  'app::set-overlay-hotspot-active': [active: boolean]
  'app::open-general-skills-window': [options?: OverlayWindowOptions]
  'app::close-general-skills-window': []
  'app::open-party-skills-window': [options?: OverlayWindowOptions]
  'app::close-party-skills-window': []
  'app::register-skill-shortcuts': [bindings: SkillBinding[]]
  'app::register-clan-skill-shortcuts': [bindings: ClanSkillBinding[]]
  'app::register-personal-skill-shortcuts': [bindings: SkillBinding[]]
  'app::set-skill-shortcuts-suspended': [suspended: boolean]
  'app::broadcast-skill-usage': []
  'app::report-expired-session': []
}
export type SentChannel = keyof SentMessages

/** Page to host, with a reply. */
export type InvokedMessages = {
  'app::is-maximized': { payload: []; reply: boolean }
  'app::open-external': { payload: [url: string]; reply: void }
}
export type InvokedChannel = keyof InvokedMessages

/** Host to page. */
export type HostEvents = {
  /** Relative to the window's top-left corner; null once when the cursor leaves. */
  'overlay-cursor-poll': Point | null
  'overlay-edit-mode': { kind: OverlayKind; enabled: boolean }
  'overlay-bounds-changed': Bounds
  'general-skills-window-closed': undefined
  'party-skill-shortcut-triggered': { skillId: number }
  'clan-skill-shortcut-triggered': { type: ClanSkillType }
  'personal-skill-shortcut-triggered': { skillId: number }
  'skill-usage-changed': undefined
  /** An overlay's request was refused as expired. The main window is told, and nobody else. */
  'session-expired': undefined
  'update-message': UpdateStatus
}
export type HostEventChannel = keyof HostEvents

export type Send<C extends SentChannel> = (...payload: SentMessages[C]) => void
export type Invoke<C extends InvokedChannel> = (
  ...payload: InvokedMessages[C]['payload']
) => Promise<InvokedMessages[C]['reply']>

/** `window.hostBridge`: one member per message, and no way to send on a channel of the page's choosing. */
export type HostBridge = {
  setZoomFactor: (factor: number) => void
  sendNotification: Send<'app::notification'>
  setWindowOnTop: Send<'app::set-window-on-top'>
  setWindowOpacity: Send<'app::set-window-opacity'>
  /** Returns the function that removes exactly this listener. */
  on: <C extends HostEventChannel>(channel: C, callback: (payload: HostEvents[C]) => void) => () => void
  setWindowSize: Send<'app::set-window-size'>
  openExternal: Invoke<'app::open-external'>
  downloadFile: Send<'app::download-file'>
  registerOverlayEditShortcuts: Send<'app::register-overlay-edit-shortcuts'>
  setMainOverlayKind: Send<'app::set-main-overlay-kind'>
  setOverlayHotspotActive: Send<'app::set-overlay-hotspot-active'>
  setWindowPosition: Send<'app::set-window-position'>
  onUpdateMessage: (callback: (status: UpdateStatus) => void) => void
  setWindowFrame: Send<'app::set-window-frame'>
  minimizeWindow: Send<'app::minimize-window'>
  maximizeWindow: Send<'app::maximize-window'>
  closeWindow: Send<'app::close-window'>
  openGeneralSkillsWindow: Send<'app::open-general-skills-window'>
  closeGeneralSkillsWindow: Send<'app::close-general-skills-window'>
  openPartySkillsWindow: Send<'app::open-party-skills-window'>
  closePartySkillsWindow: Send<'app::close-party-skills-window'>
  registerSkillShortcuts: Send<'app::register-skill-shortcuts'>
  registerClanSkillShortcuts: Send<'app::register-clan-skill-shortcuts'>
  registerPersonalSkillShortcuts: Send<'app::register-personal-skill-shortcuts'>
  setSkillShortcutsSuspended: Send<'app::set-skill-shortcuts-suspended'>
  broadcastSkillUsage: Send<'app::broadcast-skill-usage'>
  reportExpiredSession: Send<'app::report-expired-session'>
  /** Removes every listener of the channel in this page, other subscribers' too. */
  removeListeners: (channel: HostEventChannel) => void
  isMaximized: Invoke<'app::is-maximized'>
}

declare global {
  interface Window {
    /** Present only in the windows of the desktop host. */
    hostBridge?: HostBridge
  }
}
