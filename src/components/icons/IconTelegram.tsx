/*
 * Strokes a paper plane in a circle, at SVG's default width of 1.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconTelegram = createIcon(
  'IconTelegram',
  '0 0 14 14',
  <g {...OUTLINE}>
    <path d="M0.6 7a6.4 6.4 0 1 1 12.8 0a6.4 6.4 0 1 1-12.8 0z" />
    <path d="M10.2 4.2 3.2 7l2.5 1 3.3 2.3z" />
    <path d="M7.7 6.4 5.7 8l0.3 2 1.1-1" />
  </g>,
)
