/*
 * Strokes a banded cone with streamers. The confetti circles look solid because half the 4-unit
 * stroke exceeds their 1.5 radius.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconPartyPopper = createIcon(
  'IconPartyPopper',
  '0 0 72 72',
  <g {...OUTLINE} strokeWidth={4}>
    <path d="M9 63l15-38 23 23z" />
    <path d="M19 38l15 15M14 51l7 7" />
    <path d="M35 24q6-6 3-14M48 36q7-5 15-2" />
    <path d="M43 29l11-11" />
    <circle cx={25} cy={12} r={1.5} />
    <circle cx={61} cy={11} r={1.5} />
    <circle cx={60} cy={47} r={1.5} />
  </g>,
)
