/*
 * Fills three centred bars that narrow downwards: 18, 12 and 4 units wide.
 */
import { createIcon } from './createIcon'

export const IconFilter = createIcon(
  'IconFilter',
  '0 0 24 24',
  <path d="M10 18h4v-2h-4v2zM3 6v2h18V6H3zm3 7h12v-2H6v2z" />,
)
