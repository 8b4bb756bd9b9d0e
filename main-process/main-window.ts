import { screen, type BrowserWindow } from 'electron'
import { attachBoundsPersistence } from './overlay-tracking'
import { isMainHostingOverlay, setMainOverlayKind } from './overlay-modes'
import { setSkillShortcutsSuspended } from './skill-shortcuts'
import { attachUnloadPrompt } from './unload-prompt'
import { checkForUpdates } from './updater'
import { createWindow, getMainWindow, loadAppPage } from './windows'

export function createMainWindow() {
  const { width, height } = screen.getPrimaryDisplay().workAreaSize
  const window = createWindow('main', { width, height })

  // The mouse's side buttons would step through unrelated past routes.
  window.on('app-command', (event, command) => {
    if (command === 'browser-backward' || command === 'browser-forward') event.preventDefault()
  })
  window.once('ready-to-show', () => {
    window.maximize()
    window.show()
  })
  window.webContents.on('did-navigate', () => resetPageState(window))
  attachUnloadPrompt(window)
  attachBoundsPersistence(window, isMainHostingOverlay)

  loadAppPage(window)
  checkForUpdates()
}

/** A reloaded page has no chance to undo what it set, and would come back click-through or without its shortcuts. */
function resetPageState(window: BrowserWindow) {
  setMainOverlayKind(null)
  setSkillShortcutsSuspended(false)
  window.setAlwaysOnTop(false)
  window.setOpacity(1)
}

export function bringMainWindowForward() {
  const window = getMainWindow()
  if (!window) return
  if (window.isMinimized()) window.restore()
  window.show()
  window.focus()
}
