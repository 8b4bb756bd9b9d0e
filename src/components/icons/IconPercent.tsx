/*
 * Strokes a diagonal line with a ring on either side, placed evenly about the centre.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconPercent = createIcon(
  'IconPercent',
  '0 0 24 24',
  <g {...OUTLINE} strokeWidth={2}>
    <line x1={19} y1={5} x2={5} y2={19} />
    <circle cx={6.5} cy={6.5} r={2.5} />
    <circle cx={17.5} cy={17.5} r={2.5} />
  </g>,
)
