/*
 * Draws five bars that all start at x = 3.
 */
import { createIcon } from './createIcon'

export const IconAlignLeft = createIcon(
  'IconAlignLeft',
  '0 0 24 24',
  <path d="M3 3h18v2H3V3Zm0 16h10v2H3v-2Zm0-8h18v2H3v-2Zm0 4h10v2H3v-2Zm0-8h10v2H3V7Z" />,
)
