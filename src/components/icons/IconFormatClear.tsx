/*
 * Fills a slanted capital T crossed by a bar running from top left to bottom right.
 */
import { createIcon } from './createIcon'

export const IconFormatClear = createIcon(
  'IconFormatClear',
  '0 0 24 24',
  <path d="M6 5V5.18L8.82 8H11.22L10.5 9.68L12.6 11.78L14.21 8H20V5H6M3.27 5L2 6.27L8.97 13.24L6.5 19H9.5L11.07 15.34L16.73 21L18 19.73L3.55 5.27L3.27 5Z" />,
)
