/*
 * Draws five bars that all end at x = 21.
 */
import { createIcon } from './createIcon'

export const IconAlignRight = createIcon(
  'IconAlignRight',
  '0 0 24 24',
  <path d="M3 3h18v2H3V3Zm8 16h10v2H11v-2ZM3 11h18v2H3v-2Zm8 4h10v2H11v-2Zm0-8h10v2H11V7Z" />,
)
