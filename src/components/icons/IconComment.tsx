/*
 * Fills a speech bubble whose tail points to the bottom right.
 */
import { createIcon } from './createIcon'

export const IconComment = createIcon(
  'IconComment',
  '0 0 24 24',
  <path d="M21.99 4c0-1.1-.89-2-1.99-2H4c-1.1 0-2 .9-2 2v12c0 1.1.9 2 2 2h14l4 4-.01-18z" />,
)
