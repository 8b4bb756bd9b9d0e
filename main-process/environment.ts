import path from 'node:path'
import { app } from 'electron'
import { createIsAppPage } from './app-page'

export const isDevelopment = !app.isPackaged

// Relative to the bundled entry, build/host/index.cjs.
export const ICON_PATH = path.join(__dirname, 'icon.ico')
export const BRIDGE_PATH = path.join(__dirname, 'bridge.cjs')
export const ENTRY_PAGE_PATH = path.join(__dirname, '..', 'pages', 'index.html')

export const isAppPage = createIsAppPage(isDevelopment, ENTRY_PAGE_PATH)
