/*
 * Strokes a handwritten flourish as one open line, from left to right.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconSignature = createIcon(
  'IconSignature',
  '0 0 32 32',
  <path
    {...OUTLINE}
    strokeWidth={2}
    d="M3 26c5-5 11-14 11-19 0-3.5-4-3.5-4 1 0 5 0.5 13 2 17 1.5-3 4-9 6.5-9 3 0 1 8 4.5 8 2 0 4-2 6-5"
  />,
)
