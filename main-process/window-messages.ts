/*
 * Connects the window channels to Electron and to the helpers that move and resize windows. The
 * title bar's commands act on the main window whichever page sent them, and do nothing once it is
 * gone. Opacity and downloads start from the sender's own window instead.
 */
import { BrowserWindow, Notification } from 'electron'
import { ICON_PATH } from './environment'
import { onInvoke, onMessage } from './ipc'
import { ABOVE_GAMES, getMainWindow, getWindow, maximizeWindow, moveWindow, shrinkWindow } from './windows'

/** "app::set-window-frame" has no handler: a live window's frame cannot change, and the page draws its own title bar. */
export function registerWindowMessages() {
  onMessage('app::notification', ({ title, body }, sender) => {
    // Every window hears the server's call. One of them speaks for the program.
    const speaker = getMainWindow() ?? getWindow('party') ?? getWindow('general')
    if (speaker?.webContents === sender) new Notification({ title, body, icon: ICON_PATH }).show()
  })

  onMessage('app::set-window-on-top', (onTop) => getMainWindow()?.setAlwaysOnTop(onTop, ABOVE_GAMES))
  onMessage('app::set-window-opacity', (opacity, sender) => BrowserWindow.fromWebContents(sender)?.setOpacity(opacity))
  onMessage('app::set-window-position', ({ x, y }) => {
    const window = getMainWindow()
    if (window) moveWindow(window, x, y)
  })
  onMessage('app::set-window-size', ({ width, height, maximize }) => {
    const window = getMainWindow()
    if (!window) return
    // `maximize` wins over a size sent along with it. A damaged width or height arrives as
    // undefined, and then the window keeps its size, as it does for 0.
    if (maximize) maximizeWindow(window)
    else if (width && height) shrinkWindow(window, width, height)
  })

  onMessage('app::minimize-window', () => getMainWindow()?.minimize())
  onMessage('app::maximize-window', () => {
    const window = getMainWindow()
    if (window?.isMaximized()) window.unmaximize()
    else window?.maximize()
  })
  onMessage('app::close-window', () => getMainWindow()?.close())
  onInvoke('app::is-maximized', () => getMainWindow()?.isMaximized() ?? false)

  onMessage('app::download-file', (url, sender) => {
    // `fromWebContents` gives null for contents that belong to no window, and the main window then
    // takes the download.
    const window = BrowserWindow.fromWebContents(sender) ?? getMainWindow()
    window?.webContents.downloadURL(url)
  })
}
