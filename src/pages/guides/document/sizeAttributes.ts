/*
 * Width and alignment as shared by pictures and videos. Both are checked in each direction, so an
 * invalid value parses as null and is not drawn.
 */
import { isValidGuideWidth } from '@tarnwick/common'
import type { Attributes } from '@tiptap/core'
import { isGuideAlignment } from './values'

export const GUIDE_SIZE_ATTRIBUTES: Attributes = {
  width: {
    default: null,
    // The width is kept as CSS text, taken from the inline style and written back to it.
    parseHTML: ({ style }) => (isValidGuideWidth(style.width) ? style.width : null),
    renderHTML: ({ width }) => (isValidGuideWidth(width) ? { style: `width: ${width}` } : {}),
  },
  align: {
    default: null,
    parseHTML: ({ dataset }) => (isGuideAlignment(dataset.align) ? dataset.align : null),
    renderHTML: ({ align }) => (isGuideAlignment(align) ? { 'data-align': align } : {}),
  },
}
