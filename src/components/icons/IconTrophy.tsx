/*
 * Strokes a cup with two handles, a stem and a rounded base as one path, at the default width of
 * 1.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconTrophy = createIcon(
  'IconTrophy',
  '0 0 21 21',
  <path
    {...OUTLINE}
    d="M6.5 2.5h8V9a4 4 0 0 1-8 0zm0 2H4a1.5 1.5 0 0 0-1.5 1.5v0.5a3.5 3.5 0 0 0 4 3.5m8-5.5H17a1.5 1.5 0 0 1 1.5 1.5v0.5a3.5 3.5 0 0 1-4 3.5m-4 3v3.5m-3 0h6a1 1 0 0 1 0 2h-6a1 1 0 0 1 0-2"
  />,
)
