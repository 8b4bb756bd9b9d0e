/*
 * Strokes three rows, centred near y 5.5, 12 and 18.5, each a tick followed by a line.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconChecklist = createIcon(
  'IconChecklist',
  '0 0 24 24',
  <path
    {...OUTLINE}
    strokeWidth={1.5}
    d="M2.5 5.5l1.7 1.7L7.5 3.5M11 5.5h10.5M2.5 12l1.7 1.7L7.5 10M11 12h10.5M2.5 18.5l1.7 1.7L7.5 16.5M11 18.5h10.5"
  />,
)
