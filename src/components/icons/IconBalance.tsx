/*
 * Draws a pair of scales; evenodd opens the triangles above the pans, which lie 11 units apart.
 */
import { createIcon } from './createIcon'

export const IconBalance = createIcon(
  'IconBalance',
  '0 0 17 16',
  <path
    fillRule="evenodd"
    d="M4 16v-1h1.5v-1H8V3.5H2v-1h5.6V1.4a0.9 0.9 0 0 1 1.8 0v1.1H15v1H9V14h2.5v1H13v1zM2.6 3.5h0.8L6 9.5c0 1.3-1.3 2-3 2s-3-0.7-3-2zM3 5.1l-1.9 4.4h3.8zM13.6 3.5h0.8L17 9.5c0 1.3-1.3 2-3 2s-3-0.7-3-2zM14 5.1l-1.9 4.4h3.8z"
  />,
)
