import { app, dialog, type BrowserWindow } from 'electron'
import { isInstallingUpdate } from './updater'

// Like the system's own dialogs this one follows the system's language: the page is blocked and cannot be asked.
const ENGLISH = { message: 'There are unsaved changes. Leave without saving them?', leave: 'Leave', stay: 'Stay' }
const TEXTS: Record<string, typeof ENGLISH> = {
  uk: { message: 'Є незбережені зміни. Вийти без збереження?', leave: 'Вийти', stay: 'Залишитися' },
  ru: { message: 'Есть несохранённые изменения. Выйти без сохранения?', leave: 'Выйти', stay: 'Остаться' },
}
const LEAVE_BUTTON = 0
const STAY_BUTTON = 1

function userWantsToLeave(window: BrowserWindow) {
  const { message, leave, stay } = TEXTS[app.getLocale().slice(0, 2)] ?? ENGLISH
  const pressed = dialog.showMessageBoxSync(window, {
    type: 'question',
    title: app.getName(),
    message,
    buttons: [leave, stay],
    defaultId: STAY_BUTTON,
    cancelId: STAY_BUTTON,
    noLink: true,
  })
  return pressed === LEAVE_BUTTON
}

/** When a page holds back its unloading, a browser asks the user; Electron would silently ignore the close button. */
export function attachUnloadPrompt(window: BrowserWindow) {
  window.webContents.on('will-prevent-unload', (event) => {
    // Preventing this event overrules the page.
    if (isInstallingUpdate() || userWantsToLeave(window)) event.preventDefault()
  })
}
