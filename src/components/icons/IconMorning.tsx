/*
 * Fills sun rays around an open half disc, above a horizon bar. Its size follows the surrounding
 * font size, not a pixel default.
 */
import { createTextSizedIcon } from './createIcon'

export const IconMorning = createTextSizedIcon(
  'IconMorning',
  '0 0 16 16',
  <path d="M0.4 11 2.59 9.55 1.42 7.2 4.04 7.04 4.2 4.42 6.55 5.59 8 3.4 9.45 5.59 11.8 4.42 11.96 7.04 14.58 7.2 13.41 9.55 15.6 11H11.8a3.8 3.8 0 0 0-7.6 0zM0.5 11h15a0.5 0.5 0 0 1 0.5 0.5v0.2a0.5 0.5 0 0 1-0.5 0.5h-15a0.5 0.5 0 0 1-0.5-0.5v-0.2a0.5 0.5 0 0 1 0.5-0.5z" />,
)
