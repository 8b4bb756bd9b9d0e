/*
 * Strokes a circle and a letter i, whose dot is a 0.01-unit line widened by its round caps.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconInformationCircle = createIcon(
  'IconInformationCircle',
  '0 0 24 24',
  <g {...OUTLINE} strokeWidth={2}>
    <circle cx={12} cy={12} r={9.5} />
    <path d="M12 7.8h0.01" />
    <path d="M12 11.5v5" />
  </g>,
)
