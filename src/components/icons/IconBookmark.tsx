/*
 * Draws a ribbon whose bottom edge is notched from y = 21 up to 18.
 */
import { createIcon } from './createIcon'

export const IconBookmark = createIcon(
  'IconBookmark',
  '0 0 24 24',
  <path d="M17 3H7c-1.1 0-2 .9-2 2v16l7-3 7 3V5c0-1.1-.9-2-2-2z" />,
)
