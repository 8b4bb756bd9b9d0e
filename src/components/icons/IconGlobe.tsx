/*
 * Strokes a circle, two parallels and an elliptical meridian. No width is given, so SVG's default
 * of 1 unit applies.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconGlobe = createIcon(
  'IconGlobe',
  '0 0 21 21',
  <g {...OUTLINE} fillRule="evenodd">
    <path d="M2 10.5a8.5 8.5 0 1 1 17 0 8.5 8.5 0 1 1-17 0M2.6 7.5h15.8M2.6 13.5h15.8" />
    <path d="M6.25 10.5a4.25 8.5 0 1 1 8.5 0 4.25 8.5 0 1 1-8.5 0" />
  </g>,
)
