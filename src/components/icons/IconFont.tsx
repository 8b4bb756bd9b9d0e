/*
 * Fills a rounded square with a letter A cut out; the triangle inside the A is solid again.
 */
import { createIcon } from './createIcon'

export const IconFont = createIcon(
  'IconFont',
  '0 0 24 24',
  <path d="M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2zM11 6.5 6.7 17.5h2.1l0.9-2.5h4.6l0.9 2.5h2.1L13 6.5zM12 8.8l1.7 4.5h-3.4z" />,
)
