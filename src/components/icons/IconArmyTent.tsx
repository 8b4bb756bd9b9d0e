/*
 * Draws a tent whose two small windows stay open because they run against the outline.
 */
import { createIcon } from './createIcon'

export const IconArmyTent = createIcon(
  'IconArmyTent',
  '0 0 15 15',
  <path
    fill="currentColor"
    d="M7 0.5h4.5l-1 1.25 1 1.25H8v1.3C9.3 7 11.5 8.5 14 9.2l0.7 4.8H9.7L7.5 9 5.3 14H0.3L1 9.2C3.5 8.5 5.7 7 7 4.3zM2.3 11v1.5h1.3V11zm9.1 0v1.5h1.3V11z"
  />,
)
