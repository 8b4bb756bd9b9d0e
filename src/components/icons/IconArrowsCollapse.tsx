/*
 * Draws four arrows pointing inwards; strokeWidth follows the OUTLINE spread so that 2 wins.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconArrowsCollapse = createIcon(
  'IconArrowsCollapse',
  '0 0 24 24',
  <path
    {...OUTLINE}
    strokeWidth={2}
    d="M4 4l5.5 5.5M9.5 5v4.5H5M20 4l-5.5 5.5M14.5 5v4.5H19M4 20l5.5-5.5M5 14.5h4.5V19M20 20l-5.5-5.5M19 14.5h-4.5V19"
  />,
)
