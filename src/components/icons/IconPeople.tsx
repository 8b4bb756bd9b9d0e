/*
 * Strokes two people side by side. The left one's shoulder line stops at x 34, where the right
 * one's body takes over.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconPeople = createIcon(
  'IconPeople',
  '0 0 72 72',
  <g {...OUTLINE} strokeWidth={4}>
    <circle cx={22} cy={25} r={8} />
    <circle cx={48} cy={23} r={9} />
    <path d="M6 58v-2c0-9 7-15 16-15q7 0 12 5" />
    <path d="M31 58v-2c0-10 7-16 17-16s18 6 18 16v2" />
  </g>,
)
