/*
 * Strokes a board, the clip over its open top edge, and four text lines of uneven length.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconClipboard = createIcon(
  'IconClipboard',
  '0 0 72 72',
  <g {...OUTLINE} strokeWidth={4}>
    <path d="M26 13H15v47a5 5 0 0 0 5 5h32a5 5 0 0 0 5-5V13H46" />
    <path d="M26 19V10a3 3 0 0 1 3-3h14a3 3 0 0 1 3 3v9z" />
    <path d="M24 29h24M24 38h18M24 47h24M24 56h12" />
  </g>,
)
