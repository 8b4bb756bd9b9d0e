/*
 * Gathers the form component descriptions into one list for the gallery. A new entry needs both an
 * import and a place in the array, as an import alone adds nothing.
 */
import type { ShowcaseEntry } from '../../types'
import { checkboxEntry } from './checkboxEntry'
import { checkboxGroupEntry } from './checkboxGroupEntry'
import { colorPickerEntry } from './colorPickerEntry'
import { combinedSelectEntry } from './combinedSelectEntry'
import { datepickerFieldEntry } from './datepickerFieldEntry'
import { fileUploaderEntry } from './fileUploaderEntry'
import { numberFieldEntry } from './numberFieldEntry'
import { radioEntry } from './radioEntry'
import { radioGroupEntry } from './radioGroupEntry'
import { richTextEditorEntry } from './richTextEditorEntry'
import { searchFieldEntry } from './searchFieldEntry'
import { selectFieldEntry } from './selectFieldEntry'
import { switchEntry } from './switchEntry'
import { textFieldEntry } from './textFieldEntry'
import { textareaEntry } from './textareaEntry'
import { timeFieldEntry } from './timeFieldEntry'

/**
 * The array has its own order, with text inputs first, unlike the alphabetical imports. Code that
 * walks the list meets the entries in this order. The readonly type rejects push or sort at
 * compile time.
 */
export const FORM_ENTRIES: readonly ShowcaseEntry[] = [
  textFieldEntry,
  textareaEntry,
  richTextEditorEntry,
  numberFieldEntry,
  selectFieldEntry,
  checkboxEntry,
  checkboxGroupEntry,
  radioEntry,
  radioGroupEntry,
  switchEntry,
  datepickerFieldEntry,
  timeFieldEntry,
  searchFieldEntry,
  fileUploaderEntry,
  combinedSelectEntry,
  colorPickerEntry,
]
