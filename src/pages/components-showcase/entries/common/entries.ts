/*
 * Gathers the entries of the common category into one list for the showcase. Each entry lives in
 * its own module and is joined here by hand, so a new one needs both an import and a place in the
 * array. An entry that is imported but not listed does not become part of COMMON_ENTRIES.
 */
import type { ShowcaseEntry } from '../../types'
import { accordionEntry } from './accordionEntry'
import { alertEntry } from './alertEntry'
import { avatarEntry } from './avatarEntry'
import { avatarGroupEntry } from './avatarGroupEntry'
import { breadcrumbsEntry } from './breadcrumbsEntry'
import { buttonEntry } from './buttonEntry'
import { cardEntry } from './cardEntry'
import { carouselEntry } from './carouselEntry'
import { chipEntry } from './chipEntry'
import { dividerEntry } from './dividerEntry'
import { dropdownEntry } from './dropdownEntry'
import { emptyStateEntry } from './emptyStateEntry'
import { iconButtonEntry } from './iconButtonEntry'
import { labelEntry } from './labelEntry'
import { linkEntry } from './linkEntry'
import { listEntry } from './listEntry'
import { loadingStateEntry } from './loadingStateEntry'
import { menuEntry } from './menuEntry'
import { paginationEntry } from './paginationEntry'
import { popoverEntry } from './popoverEntry'
import { progressEntry } from './progressEntry'
import { ratingEntry } from './ratingEntry'
import { skeletonEntry } from './skeletonEntry'
import { sliderEntry } from './sliderEntry'
import { spinnerEntry } from './spinnerEntry'
import { statusEntry } from './statusEntry'
import { stepperEntry } from './stepperEntry'
import { tableEntry } from './tableEntry'
import { tabsEntry } from './tabsEntry'
import { textButtonEntry } from './textButtonEntry'
import { timelineEntry } from './timelineEntry'
import { tooltipEntry } from './tooltipEntry'
import { treeEntry } from './treeEntry'
import { typographyEntry } from './typographyEntry'

/**
 * The array keeps its own order, separate from that of the imports: button stands before
 * breadcrumbs and tabs before table. Sorting the imports therefore leaves the list as it is, while
 * moving a line here changes the order that consumers receive. The readonly type stops them from
 * pushing to or sorting the shared array in typed code.
 */
export const COMMON_ENTRIES: readonly ShowcaseEntry[] = [
  accordionEntry,
  alertEntry,
  avatarEntry,
  avatarGroupEntry,
  buttonEntry,
  breadcrumbsEntry,
  cardEntry,
  carouselEntry,
  chipEntry,
  dividerEntry,
  dropdownEntry,
  emptyStateEntry,
  iconButtonEntry,
  labelEntry,
  linkEntry,
  listEntry,
  loadingStateEntry,
  menuEntry,
  paginationEntry,
  popoverEntry,
  progressEntry,
  ratingEntry,
  skeletonEntry,
  sliderEntry,
  spinnerEntry,
  statusEntry,
  stepperEntry,
  tabsEntry,
  tableEntry,
  textButtonEntry,
  timelineEntry,
  tooltipEntry,
  treeEntry,
  typographyEntry,
]
