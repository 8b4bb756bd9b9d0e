import { app, BrowserWindow, session } from 'electron'
import { isDevelopment } from './environment'
import { APP_ID, DEV_APP_ID } from './identity'
import { registerLinkHandling } from './links'
import { bringMainWindowForward, createMainWindow } from './main-window'
import { applyStartupSwitches, applyTlsCap } from './network'
import {
  DEFAULT_OVERLAY_EDIT_SHORTCUTS,
  registerOverlayEditShortcuts,
  registerOverlayModeMessages,
} from './overlay-modes'
import { CURSOR_POLL_INTERVAL_MS, pollOverlayCursor } from './overlay-tracking'
import { registerOverlayWindowMessages } from './overlay-windows'
import { registerSkillShortcuts } from './skill-shortcuts'
import { registerUpdaterEvents } from './updater'
import { registerWindowMessages } from './window-messages'

applyStartupSwitches(app)

const gotTheLock = app.requestSingleInstanceLock()
if (gotTheLock) app.on('second-instance', bringMainWindowForward)
else app.exit(0)

registerUpdaterEvents()

void app.whenReady().then(() => {
  // A second instance can become ready in the moment before its exit takes effect.
  if (!gotTheLock) return
  applyTlsCap(session)
  createMainWindow()
  setInterval(pollOverlayCursor, CURSOR_POLL_INTERVAL_MS)
  app.on('activate', () => {
    if (BrowserWindow.getAllWindows().length === 0) createMainWindow()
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
