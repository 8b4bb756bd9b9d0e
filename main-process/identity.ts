// Shared by the host and the scripts that run and package it.

/** The installer's application id. Windows groups the taskbar entry with the installer's shortcuts by it. */
export const APP_ID = 'app.tarnwick.desktop'
/** Keeps a development run from taking over the installed program's taskbar entry. */
export const DEV_APP_ID = 'tarnwick-dev'
export const DEV_SERVER_ORIGIN = 'http://localhost:5173'
