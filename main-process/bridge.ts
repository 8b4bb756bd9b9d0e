// Preloaded into every window. It runs sandboxed, so it can require nothing but these three parts of Electron.
import { contextBridge, ipcRenderer, webFrame, type IpcRendererEvent } from 'electron'
import type { HostBridge, Invoke, InvokedChannel, Send, SentChannel } from './messages'

function send<C extends SentChannel>(channel: C): Send<C> {
  return (...payload) => ipcRenderer.send(channel, payload[0])
}

/** Drops its arguments: as a click handler it would be given an event, which cannot be copied to the host. */
function signal(channel: SentChannel) {
  return () => ipcRenderer.send(channel)
}

function invoke<C extends InvokedChannel>(channel: C): Invoke<C> {
  return (...payload) =>
    ipcRenderer.invoke(channel, payload[0]).catch((error: Error) => {
      // Electron wraps the host's message in words of its own.
      throw new Error(error.message.replace(/^Error invoking remote method '[^']*': (\w*Error: )?/, ''))
    })
}

// An overlay is told its edit mode at first paint, before its lazily loaded page listens. Late listeners catch up.
const EDIT_MODE_CHANNEL = 'overlay-edit-mode'
let replayEditMode: ((listener: Parameters<typeof ipcRenderer.on>[1]) => void) | undefined

function rememberEditMode() {
  ipcRenderer.on(EDIT_MODE_CHANNEL, (event, mode) => {
    replayEditMode = (listener) => listener(event, mode)
  })
}

const on: HostBridge['on'] = (channel, callback) => {
  // The event object stays behind: it would hand the page the whole of ipcRenderer.
  const listener = (_: IpcRendererEvent, payload: Parameters<typeof callback>[0]) => callback(payload)
  ipcRenderer.on(channel, listener)
  if (channel === EDIT_MODE_CHANNEL) replayEditMode?.(listener)
  return () => void ipcRenderer.removeListener(channel, listener)
}

const removeListeners: HostBridge['removeListeners'] = (channel) => {
  ipcRenderer.removeAllListeners(channel)
  if (channel === EDIT_MODE_CHANNEL) rememberEditMode()
}

const hostBridge: HostBridge = {
  setZoomFactor: (factor) => webFrame.setZoomFactor(factor),
  sendNotification: send('app::notification'),
  setWindowOnTop: send('app::set-window-on-top'),
  setWindowOpacity: send('app::set-window-opacity'),
  on,
  setWindowSize: send('app::set-window-size'),
  openExternal: invoke('app::open-external'),
  downloadFile: send('app::download-file'),
  registerOverlayEditShortcuts: send('app::register-overlay-edit-shortcuts'),
  setMainOverlayKind: send('app::set-main-overlay-kind'),
  setOverlayHotspotActive: send('app::set-overlay-hotspot-active'),
  setWindowPosition: send('app::set-window-position'),
  onUpdateMessage: (callback) => void on('update-message', callback),
  setWindowFrame: send('app::set-window-frame'),
  minimizeWindow: signal('app::minimize-window'),
  maximizeWindow: signal('app::maximize-window'),
  closeWindow: signal('app::close-window'),
  openGeneralSkillsWindow: send('app::open-general-skills-window'),
  closeGeneralSkillsWindow: signal('app::close-general-skills-window'),
  openPartySkillsWindow: send('app::open-party-skills-window'),
  closePartySkillsWindow: signal('app::close-party-skills-window'),
  registerSkillShortcuts: send('app::register-skill-shortcuts'),
  registerClanSkillShortcuts: send('app::register-clan-skill-shortcuts'),
  registerPersonalSkillShortcuts: send('app::register-personal-skill-shortcuts'),
  setSkillShortcutsSuspended: send('app::set-skill-shortcuts-suspended'),
  broadcastSkillUsage: signal('app::broadcast-skill-usage'),
  reportExpiredSession: signal('app::report-expired-session'),
  removeListeners,
  isMaximized: invoke('app::is-maximized'),
}

rememberEditMode()
contextBridge.exposeInMainWorld('hostBridge', hostBridge)
