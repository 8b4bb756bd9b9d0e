/*
 * Strokes two crossed swords. One blade is unbroken; the other is split around it and so appears
 * to pass behind.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconSwords = createIcon(
  'IconSwords',
  '0 0 72 72',
  <g {...OUTLINE} strokeWidth={4}>
    <path d="M43 50 13 21v-8h8l29 30M41 53l12-12m-6 6 11 11m-3 2 5-5" />
    <path d="M37 28l14-15h8v8L45 36M28 37l-6 6m7 7 6-6M19 41l12 12m-6-6L14 58m-2-3 5 5" />
  </g>,
)
