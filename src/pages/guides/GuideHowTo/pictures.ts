/*
 * Gathers the how-to guide's imported pictures in one object, shared by its header and its
 * document.
 */
import classPicker from './pictures/class-picker.webp'
import cover from './pictures/cover.svg'
import editor from './pictures/editor.webp'
import guidePage from './pictures/guide-page.webp'
import sizeRow from './pictures/size-row.webp'

export const HOW_TO_PICTURES = { cover, editor, sizeRow, classPicker, guidePage }
