/*
 * Strokes a clipboard whose top edge is left open between x 8.5 and 15.5, where the clip sits.
 */
import { createIcon } from './createIcon'

export const IconPaste = createIcon(
  'IconPaste',
  '0 0 24 24',
  <g stroke="currentColor" strokeWidth={1.5} strokeLinecap="round">
    <path d="M8.5 4.5H7a3 3 0 0 0-3 3V19a3 3 0 0 0 3 3h10a3 3 0 0 0 3-3V7.5a3 3 0 0 0-3-3h-1.5" />
    <path d="M8.5 7V4.5A2.5 2.5 0 0 1 11 2h2a2.5 2.5 0 0 1 2.5 2.5V7z" />
  </g>,
  { fill: 'none' },
)
