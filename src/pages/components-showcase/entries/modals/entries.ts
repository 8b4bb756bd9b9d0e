/*
 * Lists the modal entries for the registry, which keeps this order, so the base modal comes first
 * in its category and the image preview last.
 */
import type { ShowcaseEntry } from '../../types'
import { confirmModalEntry } from './confirmModalEntry'
import { formModalEntry } from './formModalEntry'
import { imagePreviewModalEntry } from './imagePreviewModalEntry'
import { modalEntry } from './modalEntry'
import { rejectModalEntry } from './rejectModalEntry'
import { sideModalEntry } from './sideModalEntry'

export const MODAL_ENTRIES: readonly ShowcaseEntry[] = [
  modalEntry,
  formModalEntry,
  sideModalEntry,
  confirmModalEntry,
  rejectModalEntry,
  imagePreviewModalEntry,
]
