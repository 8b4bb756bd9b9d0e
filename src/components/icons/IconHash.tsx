/*
 * Strokes two level lines crossed by two slanted ones.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconHash = createIcon(
  'IconHash',
  '0 0 16 16',
  <path {...OUTLINE} strokeWidth={1.5} d="M3.2 5.7h10.5M2.3 10.3h10.5M6.7 2.2l-2 11.6M11.3 2.2l-2 11.6" />,
)
