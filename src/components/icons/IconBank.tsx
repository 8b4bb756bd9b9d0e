/*
 * Draws a bank front in strokes; the pillars at x = 19, 26, 46 and 53 mirror each other about 36.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconBank = createIcon(
  'IconBank',
  '0 0 72 72',
  <g {...OUTLINE} strokeWidth={4}>
    <path d="M8 24 36 8l28 16z" />
    <path d="M10 24v6h52v-6" />
    <path d="M12 30v32h48V30M7 62h58" />
    <path d="M19 37v18m7-18v18m20-18v18m7-18v18" />
    <path d="M32 62V52h8v10" />
    <circle cx={36} cy={40} r={3} />
  </g>,
)
