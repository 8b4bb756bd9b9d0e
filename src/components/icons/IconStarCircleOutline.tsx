/*
 * Strokes a star in a circle. The group sets its own line style without round joins; the star's
 * tips are rounded by curves in the path itself.
 */
import { createIcon } from './createIcon'

export const IconStarCircleOutline = createIcon(
  'IconStarCircleOutline',
  '0 0 24 24',
  <g fill="none" stroke="currentColor" strokeWidth={1.5}>
    <circle cx={12} cy={12} r={10} />
    <path d="M10.3 9.95L11.41 7.19Q12 5.7 12.59 7.19L13.7 9.95L16.68 10.15Q18.28 10.26 17.05 11.29L14.76 13.2L15.49 16.09Q15.88 17.64 14.52 16.79L12 15.2L9.48 16.79Q8.12 17.64 8.51 16.09L9.24 13.2L6.95 11.29Q5.72 10.26 7.32 10.15z" />
  </g>,
)
