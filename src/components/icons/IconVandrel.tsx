/*
 * Strokes two overlapping diamonds with a gradient in fixed colours, so the text colour does not
 * reach them. `stroke` must follow the spread to replace `currentColor`, and `userSpaceOnUse` runs
 * one gradient across both diamonds.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconVandrel = createIcon(
  'IconVandrel',
  '0 0 64 64',
  <>
    <defs>
      <linearGradient id="vandrel-mark" gradientUnits="userSpaceOnUse" x1="0" y1="64" x2="64" y2="0">
        <stop offset="0" stopColor="#6e5adc" />
        <stop offset="0.5" stopColor="#af37d7" />
        <stop offset="1" stopColor="#d750c3" />
      </linearGradient>
    </defs>
    <g {...OUTLINE} stroke="url(#vandrel-mark)" strokeWidth={5.5}>
      <path d="M32 30 58 43 32 56 6 43z" />
      <path d="M32 8 58 21 32 34 6 21z" />
    </g>
  </>,
  { fill: 'none' },
)
