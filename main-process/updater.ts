import { readFileSync, statSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { app } from 'electron'
import { autoUpdater } from 'electron-updater'
import { sendToWindow } from './ipc'
import type { UpdateStatus } from './messages'
import { getMainWindow } from './windows'

/** Set when the host is bundled. The feed's address itself reaches the updater through the packaging settings. */
declare const HAS_UPDATE_FEED: boolean

/** Long enough for the page to show its banner and clear the stored session. */
const INSTALL_DELAY_MS = 2000
/** The updater waits for data without a limit. */
const STALL_MS = 60_000
const RETRY_AFTER_MS = 24 * 60 * 60 * 1000

let installing = false
let stallTimer: NodeJS.Timeout | undefined

export const isInstallingUpdate = () => installing

function sendStatusToWindow(status: UpdateStatus) {
  sendToWindow(getMainWindow(), 'update-message', status)
}

function sendError(error: string) {
  sendStatusToWindow({ event: 'ERROR', data: { error } })
}

/** The page is covered while a download runs. After an error the user can uncover it, and the next news covers it again. */
function watchDownload() {
  clearTimeout(stallTimer)
  stallTimer = setTimeout(() => sendError('The download has stopped'), STALL_MS)
}

/** Holds the version that was last given to the installer. Nobody hears of it when that fails. */
const attemptFile = () => path.join(app.getPath('userData'), 'update-attempt')

function hasJustBeenTried(version: string) {
  try {
    const age = Date.now() - statSync(attemptFile()).mtimeMs
    return age < RETRY_AFTER_MS && readFileSync(attemptFile(), 'utf8') === version
  } catch {
    return false
  }
}

function noteAttempt(version: string) {
  try {
    writeFileSync(attemptFile(), version)
  } catch (error) {
    console.warn('[updater]', String(error))
  }
}

function installUpdate(version: string) {
  noteAttempt(version)
  installing = true
  const silently = true
  const restartAfterwards = true
  autoUpdater.quitAndInstall(silently, restartAfterwards)
}

export function registerUpdaterEvents() {
  // A web installer fetches a second package, which a feed may list without a checksum. We never publish one.
  autoUpdater.disableWebInstaller = true
  // Many switch the computer off next, and an installer that is cut short leaves no program behind.
  autoUpdater.autoInstallOnAppQuit = false

  autoUpdater.on('checking-for-update', () => sendStatusToWindow({ event: 'CHECKING' }))
  autoUpdater.on('update-available', () => {
    sendStatusToWindow({ event: 'AVAILABLE' })
    watchDownload()
  })
  autoUpdater.on('update-not-available', () => sendStatusToWindow({ event: 'NOT_AVAILABLE' }))
  autoUpdater.on('error', (error) => {
    installing = false
    clearTimeout(stallTimer)
    sendError(String(error))
  })
  autoUpdater.on('download-progress', ({ bytesPerSecond, percent, transferred, total }) => {
    sendStatusToWindow({ event: 'PROGRESS', data: { progress: { bytesPerSecond, percent, transferred, total } } })
    watchDownload()
  })
  autoUpdater.on('update-downloaded', ({ version }) => {
    clearTimeout(stallTimer)
    // The finished download is found again at each start, and would close the program every time.
    if (hasJustBeenTried(version)) return sendError(`Version ${version} could not be installed`)
    sendStatusToWindow({ event: 'DOWNLOADED' })
    setTimeout(() => installUpdate(version), INSTALL_DELAY_MS)
  })
}

export function checkForUpdates() {
  if (!HAS_UPDATE_FEED) return
  // The updater's own words promise an installation on exit.
  const notification = { title: '{appName}', body: 'Version {version} has been downloaded.' }
  autoUpdater.checkForUpdatesAndNotify(notification).catch(() => {
    // The updater has raised the same failure as its "error" event.
  })
}
