/*
 * Gathers the layout entries in display order, the sidebar before the floating button.
 */
import type { ShowcaseEntry } from '../../types'
import { floatingButtonEntry } from './floatingButtonEntry'
import { sidebarEntry } from './sidebarEntry'

export const LAYOUT_ENTRIES: readonly ShowcaseEntry[] = [sidebarEntry, floatingButtonEntry]
