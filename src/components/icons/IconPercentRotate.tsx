/*
 * Strokes a percent sign inside a clockwise arrow. Its 0.6-radius circles close up into dots under
 * the 1.8-unit stroke.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconPercentRotate = createIcon(
  'IconPercentRotate',
  '0 0 24 24',
  <g {...OUTLINE} strokeWidth={1.8}>
    <path d="M21 12a9 9 0 1 1-2.6-6.4L21 8M21 3.5V8h-4.5" />
    <path d="M15 9l-6 6" />
    <circle cx={9.2} cy={9.2} r={0.6} />
    <circle cx={14.8} cy={14.8} r={0.6} />
  </g>,
)
