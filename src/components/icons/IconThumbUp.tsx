/*
 * Strokes a thumbs-up hand, the same outline as `IconThumbDown` after a half turn.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconThumbUp = createIcon(
  'IconThumbUp',
  '0 0 24 24',
  <path
    {...OUTLINE}
    strokeWidth={2}
    d="M7.5 10.5H3V21h14a2.5 2.5 0 0 0 2.4-1.9l1.6-7A2.1 2.1 0 0 0 19 9.5h-5.5l0.7-3.7A2.6 2.6 0 0 0 11.5 3zV21"
  />,
)
