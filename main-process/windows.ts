import { pathToFileURL } from 'node:url'
import { BrowserWindow, screen, type BrowserWindowConstructorOptions, type Rectangle } from 'electron'
import { BRIDGE_PATH, ENTRY_PAGE_PATH, ICON_PATH, isDevelopment } from './environment'
import { DEV_SERVER_ORIGIN } from './identity'

export type WindowName = 'main' | 'general' | 'party'

/**
 * The level for `setAlwaysOnTop`. At the default one Electron puts a window behind the taskbar whenever it is activated,
 * and a game that fills the screen covers the taskbar.
 */
export const ABOVE_GAMES = 'screen-saver'

/** A page that crashes again sooner than this would do so for ever. */
const RELOAD_PAUSE_MS = 30_000

const windows = new Map<WindowName, BrowserWindow>()

/** The window, as long as it is alive. */
export function getWindow(name: WindowName): BrowserWindow | undefined {
  const window = windows.get(name)
  return window?.isDestroyed() ? undefined : window
}

export const getMainWindow = () => getWindow('main')

/** Creates a hidden, frameless, sandboxed window; the caller shows it once it has painted. */
export function createWindow(name: WindowName, options: BrowserWindowConstructorOptions): BrowserWindow {
  const window = new BrowserWindow({
    ...options,
    frame: false,
    autoHideMenuBar: true,
    show: false,
    backgroundColor: '#0a0f14',
    icon: ICON_PATH,
    webPreferences: {
      preload: BRIDGE_PATH,
      sandbox: true,
      contextIsolation: true,
      nodeIntegration: false,
      devTools: isDevelopment,
      // Every window polls and counts down while the game covers it.
      backgroundThrottling: false,
    },
  })
  windows.set(name, window)
  window.on('closed', () => {
    if (windows.get(name) === window) windows.delete(name)
  })
  reloadAfterCrash(window)
  return window
}

function reloadAfterCrash({ webContents }: BrowserWindow) {
  let hasJustReloaded = false
  webContents.on('render-process-gone', () => {
    if (hasJustReloaded) return
    hasJustReloaded = true
    setTimeout(() => (hasJustReloaded = false), RELOAD_PAUSE_MS)
    webContents.reload()
  })
}

/** A remembered place may be on a monitor that is gone, where nobody would find the window again. */
export function isInSight({ x, y, width, height }: Rectangle): boolean {
  return screen.getAllDisplays().some(({ bounds }) => {
    const isBeside = x >= bounds.x + bounds.width || x + width <= bounds.x
    const isAboveOrBelow = y >= bounds.y + bounds.height || y + height <= bounds.y
    return !isBeside && !isAboveOrBelow
  })
}

export function moveWindow(window: BrowserWindow, x: number, y: number) {
  const bounds = { ...window.getBounds(), x, y }
  if (!isInSight(bounds)) return window.center()
  window.setBounds(bounds)
  // Windows scales what arrives on a monitor of another scale. The size holds once the window is there.
  window.setBounds(bounds)
}

/** The bounds from before a window shrank to an overlay. "Restore" in the title bar leads back to them. */
const ordinaryBounds = new WeakMap<BrowserWindow, Rectangle>()

export function shrinkWindow(window: BrowserWindow, width: number, height: number) {
  if (!ordinaryBounds.has(window)) ordinaryBounds.set(window, window.getNormalBounds())
  if (window.isMaximized()) window.unmaximize()
  // Windows would maximise or halve it when it is dragged to an edge of the screen, where overlays belong.
  window.setMaximizable(false)
  // Win+D would minimise it, and leave it so when the player goes back to the game.
  window.setMinimizable(false)
  window.setSize(width, height)
}

export function maximizeWindow(window: BrowserWindow) {
  const bounds = ordinaryBounds.get(window)
  if (bounds) {
    if (window.isMaximized()) window.unmaximize()
    window.setSize(bounds.width, bounds.height)
    moveWindow(window, bounds.x, bounds.y)
    ordinaryBounds.delete(window)
  }
  window.setMaximizable(true)
  window.setMinimizable(true)
  window.maximize()
}

export function loadAppPage(window: BrowserWindow, route = '') {
  const url = isDevelopment ? new URL(DEV_SERVER_ORIGIN) : pathToFileURL(ENTRY_PAGE_PATH)
  url.hash = route
  window.loadURL(url.href).catch((error: unknown) => console.warn('[windows]', String(error)))
}
