/*
 * Fills two crossing bars. Both are traced in the same direction, so the overlap stays solid under
 * the default fill rule.
 */
import { createIcon } from './createIcon'

export const IconPlus = createIcon(
  'IconPlus',
  '0 0 16 16',
  <path d="M7.8 2h0.4a0.6 0.6 0 0 1 0.6 0.6v10.8a0.6 0.6 0 0 1-0.6 0.6h-0.4a0.6 0.6 0 0 1-0.6-0.6v-10.8a0.6 0.6 0 0 1 0.6-0.6zM2.6 7.2h10.8a0.6 0.6 0 0 1 0.6 0.6v0.4a0.6 0.6 0 0 1-0.6 0.6h-10.8a0.6 0.6 0 0 1-0.6-0.6v-0.4a0.6 0.6 0 0 1 0.6-0.6z" />,
)
