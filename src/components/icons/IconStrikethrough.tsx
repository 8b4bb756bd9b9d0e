/*
 * Fills a capital T interrupted by a full-width bar, with 2-unit gaps above and below it.
 */
import { createIcon } from './createIcon'

export const IconStrikethrough = createIcon(
  'IconStrikethrough',
  '0 0 24 24',
  <path d="M10 19h4v-3h-4v3zM5 4v3h5v3h4V7h5V4H5zM3 14h18v-2H3v2z" />,
)
