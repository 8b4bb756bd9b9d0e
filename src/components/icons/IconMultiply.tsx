/*
 * Strokes two diagonals that cross at the centre of the grid.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconMultiply = createIcon(
  'IconMultiply',
  '0 0 24 24',
  <path {...OUTLINE} strokeWidth={2.5} d="M7 7l10 10M17 7 7 17" />,
)
