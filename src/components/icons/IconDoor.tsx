/*
 * Strokes a door with two panels. The knob looks solid because its 4-unit stroke covers the whole
 * radius-1 circle.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconDoor = createIcon(
  'IconDoor',
  '0 0 72 72',
  <g {...OUTLINE} strokeWidth={4}>
    <path d="M17 7h38v58H17z" />
    <path d="M25 15h22v14H25z" />
    <path d="M25 44h22v13H25z" />
    <circle cx={48} cy={36.5} r={1} />
  </g>,
)
