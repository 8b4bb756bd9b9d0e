import { pathToFileURL } from 'node:url'
import { BrowserWindow, screen, type BrowserWindowConstructorOptions, type Rectangle } from 'electron'
import { BRIDGE_PATH, ENTRY_PAGE_PATH, ICON_PATH, isDevelopment } from './environment'
import { DEV_SERVER_ORIGIN } from './identity'

export type WindowName = 'main' | 'general' | 'party'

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
  return window
}

/** To a remembered place, unless that is on a monitor that is gone, where nobody would find the window again. */
export function moveWindow(window: BrowserWindow, x: number, y: number) {
  const { width, height } = window.getBounds()
  const willShow = screen.getAllDisplays().some(({ bounds }) => {
    const isBeside = x >= bounds.x + bounds.width || x + width <= bounds.x
    const isAboveOrBelow = y >= bounds.y + bounds.height || y + height <= bounds.y
    return !isBeside && !isAboveOrBelow
  })
  if (willShow) window.setPosition(x, y)
  else window.center()
}

/** The bounds from before a window shrank to an overlay. "Restore" in the title bar leads back to them. */
const ordinaryBounds = new WeakMap<BrowserWindow, Rectangle>()

export function shrinkWindow(window: BrowserWindow, width: number, height: number) {
  if (!ordinaryBounds.has(window)) ordinaryBounds.set(window, window.getNormalBounds())
  if (window.isMaximized()) window.unmaximize()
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
  window.maximize()
}

export function loadAppPage(window: BrowserWindow, route = '') {
  const url = isDevelopment ? new URL(DEV_SERVER_ORIGIN) : pathToFileURL(ENTRY_PAGE_PATH)
  url.hash = route
  window.loadURL(url.href).catch((error: unknown) => console.warn('[windows]', String(error)))
}
