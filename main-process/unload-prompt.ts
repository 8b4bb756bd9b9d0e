import { app, dialog, type BrowserWindow } from 'electron'
import { isInstallingUpdate } from './updater'

// Like the system's own dialogs this one follows the system's language.
const ENGLISH = { message: 'There are unsaved changes. Leave without saving them?', leave: 'Leave', stay: 'Stay' }
const TEXTS: Record<string, typeof ENGLISH> = {
  uk: { message: 'Є незбережені зміни. Вийти без збереження?', leave: 'Вийти', stay: 'Залишитися' },
  ru: { message: 'Есть несохранённые изменения. Выйти без сохранения?', leave: 'Выйти', stay: 'Остаться' },
}
const LEAVE_BUTTON = 0
const STAY_BUTTON = 1

async function userWantsToLeave(window: BrowserWindow) {
  const { message, leave, stay } = TEXTS[app.getLocale().slice(0, 2)] ?? ENGLISH
  const { response } = await dialog.showMessageBox(window, {
    type: 'question',
    title: app.getName(),
    message,
    buttons: [leave, stay],
    defaultId: STAY_BUTTON,
    cancelId: STAY_BUTTON,
    noLink: true,
  })
  return response === LEAVE_BUTTON
}

/** When a page holds back its unloading, a browser asks the user; Electron would silently ignore the close button. */
export function attachUnloadPrompt(window: BrowserWindow) {
  const { webContents } = window
  let isClosing = false
  let isAsking = false
  let mayLeave = false

  // A box shown within the event leaves a page that stays without the keyboard. So the page stays first, and "Leave"
  // repeats what was asked for.
  async function ask() {
    mayLeave = await userWantsToLeave(window)
    const closes = isClosing
    isAsking = isClosing = false
    if (!mayLeave || window.isDestroyed()) return
    if (closes) window.close()
    else webContents.reload()
  }

  window.on('close', () => (isClosing = true))
  webContents.on('did-navigate', () => (mayLeave = false))
  webContents.on('will-prevent-unload', (event) => {
    // Preventing this event overrules the page.
    if (mayLeave || isInstallingUpdate()) return event.preventDefault()
    if (isAsking) return
    isAsking = true
    setTimeout(() => void ask(), 0)
  })
}
