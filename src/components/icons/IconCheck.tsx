/*
 * Fills one closed shape that forms a tick.
 */
import { createIcon } from './createIcon'

export const IconCheck = createIcon(
  'IconCheck',
  '0 0 24 24',
  <path d="M9 16.17L4.83 12l-1.42 1.41L9 19 21 7l-1.41-1.41z" />,
)
