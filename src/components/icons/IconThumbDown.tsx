/*
 * Strokes a thumbs-down hand; the closing `V3` draws the line that separates the cuff.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconThumbDown = createIcon(
  'IconThumbDown',
  '0 0 24 24',
  <path
    {...OUTLINE}
    strokeWidth={2}
    d="M16.5 13.5H21V3H7a2.5 2.5 0 0 0-2.4 1.9l-1.6 7A2.1 2.1 0 0 0 5 14.5h5.5l-0.7 3.7A2.6 2.6 0 0 0 12.5 21zV3"
  />,
)
