/*
 * Fills an anticlockwise arrow arching over the top, its head at the left.
 */
import { createIcon } from './createIcon'

export const IconRotate = createIcon(
  'IconRotate',
  '0 0 24 24',
  <path d="M20.9 16.5A9 9 0 0 0 6.2 8.6L3 5.5v9h9l-4-4.1A6.5 6.5 0 0 1 18.4 16.5z" />,
)
