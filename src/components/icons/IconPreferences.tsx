/*
 * Fills two slider rows with ring-shaped knobs, the upper knob at the right end and the lower one
 * at the left.
 */
import { createIcon } from './createIcon'

export const IconPreferences = createIcon(
  'IconPreferences',
  '0 0 16 16',
  <path
    fill="currentColor"
    fillRule="evenodd"
    clipRule="evenodd"
    d="M9 4.5a3 3 0 1 1 6 0a3 3 0 1 1-6 0zM10.4 4.5a1.6 1.6 0 1 0 3.2 0a1.6 1.6 0 1 0-3.2 0zM1 3.8h8.05v1.4H1zM1 11.5a3 3 0 1 1 6 0a3 3 0 1 1-6 0zM2.4 11.5a1.6 1.6 0 1 0 3.2 0a1.6 1.6 0 1 0-3.2 0zM6.95 10.8H15v1.4H6.95z"
  />,
)
