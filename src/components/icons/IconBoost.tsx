/*
 * Draws two rings and a diagonal bar; each inner circle runs against its outer one to stay hollow.
 */
import { createIcon } from './createIcon'

export const IconBoost = createIcon(
  'IconBoost',
  '0 0 32 32',
  <path
    fill="currentColor"
    d="M4 9a5 5 0 1 1 10 0a5 5 0 1 1-10 0zM6.5 9a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0zM18 23a5 5 0 1 1 10 0a5 5 0 1 1-10 0zM20.5 23a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0zM4.94 24.94L24.94 4.94A1.5 1.5 0 0 1 27.06 7.06L7.06 27.06A1.5 1.5 0 0 1 4.94 24.94z"
  />,
)
