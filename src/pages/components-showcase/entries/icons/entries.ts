/*
 * Gathers the showcase entries of the icons category in one read-only array.
 */
import type { ShowcaseEntry } from '../../types'
import { iconsEntry } from './iconsEntry'

export const ICON_ENTRIES: readonly ShowcaseEntry[] = [iconsEntry]
