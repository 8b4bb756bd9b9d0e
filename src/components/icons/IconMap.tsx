/*
 * Strokes a folded map with a pin, breaking the fold lines around the pin. The dot stands outside
 * the group because `OUTLINE` would take away its fill.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconMap = createIcon(
  'IconMap',
  '0 0 24 24',
  <>
    <g {...OUTLINE} strokeWidth={1.7}>
      <path d="M2.5 6 8.5 3.5l7 2.5 6-2.5V18l-6 2.5-7-2.5-6 2.5z" />
      <path d="M8.5 3.5v2.3m0 10.4V18m7-12v0.7m0 10.3v3.5" />
      <path d="M12 16c-2.2-2-3.3-3.6-3.3-5.1a3.3 3.3 0 0 1 6.6 0c0 1.5-1.1 3.1-3.3 5.1z" />
    </g>
    <circle cx={12} cy={10.9} r={1.1} />
  </>,
)
