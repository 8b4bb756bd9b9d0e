/*
 * Draws five bars, the short ones centred on x = 12.
 */
import { createIcon } from './createIcon'

export const IconAlignCenter = createIcon(
  'IconAlignCenter',
  '0 0 24 24',
  <path d="M3 3h18v2H3V3Zm4 16h10v2H7v-2Zm-4-8h18v2H3v-2Zm4 4h10v2H7v-2Zm0-8h10v2H7V7Z" />,
)
