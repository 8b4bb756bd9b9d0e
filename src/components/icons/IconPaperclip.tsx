/*
 * Strokes a paperclip as one unbroken line, left open at both ends.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconPaperclip = createIcon(
  'IconPaperclip',
  '0 0 24 24',
  <path
    {...OUTLINE}
    strokeWidth={2}
    d="M20.5 12l-7.7 7.7a5.5 5.5 0 0 1-7.8-7.8l8-8a3.7 3.7 0 0 1 5.2 5.2l-7.9 7.9a1.8 1.8 0 0 1-2.6-2.6l7-7"
  />,
)
