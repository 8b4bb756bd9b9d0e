/*
 * Strokes a frame with a gap in its right side and an arrow passing out through it.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconLogout = createIcon(
  'IconLogout',
  '0 0 24 24',
  <g {...OUTLINE} strokeWidth={2}>
    <path d="M14 8V6a2 2 0 0 0-2-2H5a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h7a2 2 0 0 0 2-2v-2" />
    <path d="M9 12h12m-3-3 3 3-3 3" />
  </g>,
)
