/*
 * Strokes a house in four parts: roof, walls, door and window.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconHouse = createIcon(
  'IconHouse',
  '0 0 72 72',
  <g {...OUTLINE} strokeWidth={4}>
    <path d="M7 33 36 9l29 24z" />
    <path d="M14 33v30h44V33" />
    <path d="M22 63V43h11v20" />
    <path d="M42 42h8v9h-8z" />
  </g>,
)
