/*
 * Gathers the app category's entries, error boundary first and updater second.
 */
import type { ShowcaseEntry } from '../../types'
import { autoUpdaterEntry } from './autoUpdaterEntry'
import { errorBoundaryEntry } from './errorBoundaryEntry'

export const APP_ENTRIES: readonly ShowcaseEntry[] = [errorBoundaryEntry, autoUpdaterEntry]
