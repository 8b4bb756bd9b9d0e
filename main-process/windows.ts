import { pathToFileURL } from 'node:url'
import { BrowserWindow, type BrowserWindowConstructorOptions } from 'electron'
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

export function loadAppPage(window: BrowserWindow, route = '') {
  const url = isDevelopment ? new URL(DEV_SERVER_ORIGIN) : pathToFileURL(ENTRY_PAGE_PATH)
  url.hash = route
  window.loadURL(url.href).catch((error: unknown) => console.warn('[windows]', String(error)))
}
