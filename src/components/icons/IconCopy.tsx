/*
 * Fills two overlapping sheets. The view box is not square, so at size 24 the drawing is 20.4 px
 * wide and centred.
 */
import { createIcon } from './createIcon'

export const IconCopy = createIcon(
  'IconCopy',
  '0 0 408 480',
  <path d="M44 4h256v44H44v296H0V48A44 44 0 0 1 44 4zM132 92h232a44 44 0 0 1 44 44v296a44 44 0 0 1-44 44h-232a44 44 0 0 1-44-44v-296a44 44 0 0 1 44-44zM132 136v296h232v-296h-232z" />,
)
