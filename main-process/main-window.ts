import { screen, type BrowserWindow } from 'electron'
import { attachBoundsPersistence } from './overlay-tracking'
import { isMainHostingOverlay, setMainOverlayKind } from './overlay-modes'
import { releaseSkillShortcuts, setSkillShortcutsSuspended } from './skill-shortcuts'
import { attachUnloadPrompt } from './unload-prompt'
import { checkForUpdates } from './updater'
import { createWindow, getMainWindow, loadAppPage, maximizeWindow } from './windows'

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
  window.on('closed', () => {
    setMainOverlayKind(null)
    releaseSkillShortcuts()
  })
  attachUnloadPrompt(window)
  attachBoundsPersistence(window, isMainHostingOverlay)

  loadAppPage(window)
  checkForUpdates()
}

/** A reloaded page has no chance to undo what it set, and would come back small, click-through or without its shortcuts. */
function resetPageState(window: BrowserWindow) {
  const wasOverlay = isMainHostingOverlay()
  setMainOverlayKind(null)
  if (wasOverlay) maximizeWindow(window)
  setSkillShortcutsSuspended(false)
  window.setAlwaysOnTop(false)
  window.setOpacity(1)
}

/** For a user who starts the program again. Overlays keep it running after the main window has been closed. */
export function showMainWindow() {
  const window = getMainWindow()
  if (!window) return createMainWindow()
  if (window.isMinimized()) window.restore()
  window.show()
  window.focus()
}
