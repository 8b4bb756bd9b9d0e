/*
 * Strokes two overlapping coin stacks. The rear stack's right wall ends at y 10, where the front
 * stack's top begins.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconCoins = createIcon(
  'IconCoins',
  '0 0 24 24',
  <g {...OUTLINE} strokeWidth={1.5}>
    <path d="M3 6a6 3 0 0 0 12 0A6 3 0 0 0 3 6v10c0 1.7 2.7 3 6 3M15 6v4M3 11c0 1.7 2.7 3 6 3" />
    <path d="M9 13a6 3 0 0 0 12 0 6 3 0 0 0-12 0v6a6 3 0 0 0 12 0v-6" />
    <path d="M9 16a6 3 0 0 0 12 0" />
  </g>,
)
