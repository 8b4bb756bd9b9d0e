/*
 * Fills a disc and cuts out its right half, leaving a ring with a solid left side.
 */
import { createIcon } from './createIcon'

export const IconCircleHalfStroke = createIcon(
  'IconCircleHalfStroke',
  '0 0 24 24',
  <path d="M12 2C6.48 2 2 6.48 2 12s4.48 10 10 10 10-4.48 10-10S17.52 2 12 2zm0 18V4c4.41 0 8 3.59 8 8s-3.59 8-8 8z" />,
)
