/*
 * Strokes a circle around a 9, which is one open line from the tail round to the stem.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconNumberCircle9 = createIcon(
  'IconNumberCircle9',
  '0 0 24 24',
  <g {...OUTLINE} strokeWidth={2}>
    <path d="M3 12a9 9 0 1 1 18 0a9 9 0 1 1-18 0z" />
    <path d="M10 15a1 1 0 0 0 1 1h2a1 1 0 0 0 1-1V9a1 1 0 0 0-1-1h-2a1 1 0 0 0-1 1v2a1 1 0 0 0 1 1h3" />
  </g>,
)
