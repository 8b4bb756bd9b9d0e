import { autoUpdater } from 'electron-updater'
import { sendToWindow } from './ipc'
import type { UpdateStatus } from './messages'
import { getMainWindow } from './windows'

/** Set when the host is bundled. The feed's address itself reaches the updater through the packaging settings. */
declare const HAS_UPDATE_FEED: boolean

/** Long enough for the page to show its banner and clear the stored session. */
const INSTALL_DELAY_MS = 2000

let installing = false

export const isInstallingUpdate = () => installing

function sendStatusToWindow(status: UpdateStatus) {
  sendToWindow(getMainWindow(), 'update-message', status)
}

function installUpdate() {
  installing = true
  const silently = true
  const restartAfterwards = true
  autoUpdater.quitAndInstall(silently, restartAfterwards)
}

export function registerUpdaterEvents() {
  // A web installer fetches a second package, which a feed may list without a checksum. We never publish one.
  autoUpdater.disableWebInstaller = true

  autoUpdater.on('checking-for-update', () => sendStatusToWindow({ event: 'CHECKING' }))
  autoUpdater.on('update-available', () => sendStatusToWindow({ event: 'AVAILABLE' }))
  autoUpdater.on('update-not-available', () => sendStatusToWindow({ event: 'NOT_AVAILABLE' }))
  autoUpdater.on('error', (error) => {
    installing = false
    sendStatusToWindow({ event: 'ERROR', data: { error: String(error) } })
  })
  autoUpdater.on('download-progress', ({ bytesPerSecond, percent, transferred, total }) => {
    sendStatusToWindow({ event: 'PROGRESS', data: { progress: { bytesPerSecond, percent, transferred, total } } })
  })
  autoUpdater.on('update-downloaded', () => {
    sendStatusToWindow({ event: 'DOWNLOADED' })
    setTimeout(installUpdate, INSTALL_DELAY_MS)
  })
}

export function checkForUpdates() {
  if (!HAS_UPDATE_FEED) return
  autoUpdater.checkForUpdatesAndNotify().catch(() => {
    // The updater has raised the same failure as its "error" event.
  })
}
