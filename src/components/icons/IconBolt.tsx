/*
 * Draws a hollow bolt: the inner outline runs against the outer one.
 */
import { createIcon } from './createIcon'

export const IconBolt = createIcon(
  'IconBolt',
  '0 0 24 24',
  <path
    fill="currentColor"
    d="M10.96 9.37V10.96H14.87L13.04 14.63V13.04H9.13L10.96 9.37M13.04 0.56L5.76 15.12H10.96V23.44L18.24 8.88H13.04V0.56Z"
  />,
)
