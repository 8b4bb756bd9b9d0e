/*
 * Fills four window panes that grow taller towards the right, as if seen at an angle.
 */
import { createIcon } from './createIcon'

export const IconWindows = createIcon(
  'IconWindows',
  '0 0 24 24',
  <path
    fill="currentColor"
    d="M2.5 5.2l8-1.1v7.4h-8zM11.5 3.95l10-1.45v9h-10zM2.5 12.5h8v7.4l-8-1.1zM11.5 12.5h10v9l-10-1.45z"
  />,
)
