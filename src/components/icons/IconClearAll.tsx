/*
 * Fills an almost closed circular arrow, with three small dots following the circle through the
 * gap at its upper left.
 */
import { createIcon } from './createIcon'

export const IconClearAll = createIcon(
  'IconClearAll',
  '0 0 16 16',
  <path
    fillRule="evenodd"
    clipRule="evenodd"
    d="M1 8h1.6a5.4 5.4 0 1 0 9-4v2.5H10V1.3h5v1.6h-2.2A7 7 0 1 1 1 8zM1.48 5.38a0.9 0.9 0 1 1 1.8 0a0.9 0.9 0 1 1-1.8 0zM3.54 2.92a0.9 0.9 0 1 1 1.8 0a0.9 0.9 0 1 1-1.8 0zM6.56 1.82a0.9 0.9 0 1 1 1.8 0a0.9 0.9 0 1 1-1.8 0z"
  />,
)
