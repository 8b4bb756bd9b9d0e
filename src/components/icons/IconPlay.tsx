/*
 * Fills a triangle with rounded corners, pointing right.
 */
import { createIcon } from './createIcon'

export const IconPlay = createIcon(
  'IconPlay',
  '0 0 24 24',
  <path d="M8 5.14v13.72a1 1 0 0 0 1.52.85l10.86-6.86a1 1 0 0 0 0-1.7L9.52 4.29A1 1 0 0 0 8 5.14z" />,
)
