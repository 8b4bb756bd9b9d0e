import { app, Menu, session, type MenuItemConstructorOptions } from 'electron'
import { isDevelopment } from './environment'
import { APP_ID, DEV_APP_ID } from './identity'
import { registerLinkHandling } from './links'
import { createMainWindow, showMainWindow } from './main-window'
import { DEFAULT_OVERLAY_EDIT_SHORTCUTS } from './messages'
import { applyStartupSwitches, applyTlsCap, sendVideoReferrer } from './network'
import { registerOverlayEditShortcuts, registerOverlayModeMessages } from './overlay-modes'
import { CURSOR_POLL_INTERVAL_MS, pollOverlayCursor } from './overlay-tracking'
import { registerOverlayWindowMessages } from './overlay-windows'
import { limitPermissions } from './permissions'
import { registerSkillShortcuts } from './skill-shortcuts'
import { registerUpdaterEvents } from './updater'
import { registerWindowMessages } from './window-messages'
import { getMainWindow } from './windows'

applyStartupSwitches(app)

const gotTheLock = app.requestSingleInstanceLock()
if (gotTheLock) app.on('second-instance', showMainWindow)
else app.exit(0)

registerUpdaterEvents()

/**
 * No window shows a menu, but its keys work in whichever has the keyboard. Electron's own menu would have F11, a key of
 * the game, spread an overlay over the whole screen, and other keys close or hide it.
 */
const PAGE_KEYS: MenuItemConstructorOptions[] = [
  { role: 'reload' },
  { role: 'resetZoom' },
  { role: 'zoomIn' },
  { role: 'zoomOut' },
]

void app.whenReady().then(() => {
  // A second instance can become ready in the moment before its exit takes effect.
  if (!gotTheLock) return
  applyTlsCap(session)
  sendVideoReferrer(session)
  limitPermissions(session)
  if (!isDevelopment) Menu.setApplicationMenu(Menu.buildFromTemplate(PAGE_KEYS))
  createMainWindow()
  setInterval(pollOverlayCursor, CURSOR_POLL_INTERVAL_MS)
  app.on('activate', () => {
    if (!getMainWindow()) createMainWindow()
  })
  // The page replaces them with the user's own once it has loaded.
  registerOverlayEditShortcuts(DEFAULT_OVERLAY_EDIT_SHORTCUTS)
})

app.on('window-all-closed', () => {
  if (process.platform !== 'darwin') app.quit()
})

registerWindowMessages()
registerOverlayWindowMessages()
registerOverlayModeMessages()
registerSkillShortcuts()
registerLinkHandling()

if (process.platform === 'win32') app.setAppUserModelId(isDevelopment ? DEV_APP_ID : APP_ID)
