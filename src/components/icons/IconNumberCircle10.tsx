/*
 * Fills a ring around the number 10. The inner contours of the ring and of the zero run against
 * their outer ones, so both stay open.
 */
import { createIcon } from './createIcon'

export const IconNumberCircle10 = createIcon(
  'IconNumberCircle10',
  '0 0 24 24',
  <path
    fill="currentColor"
    d="M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM4 12a8 8 0 1 0 16 0a8 8 0 1 0-16 0zM6.8 8H10v8H8.2V9.8H6.8zM13.3 8h1.4a2 2 0 0 1 2 2v4a2 2 0 0 1-2 2h-1.4a2 2 0 0 1-2-2v-4a2 2 0 0 1 2-2zM13.1 10.2v3.6a0.4 0.4 0 0 0 0.4 0.4h1a0.4 0.4 0 0 0 0.4-0.4v-3.6a0.4 0.4 0 0 0-0.4-0.4h-1a0.4 0.4 0 0 0-0.4 0.4z"
  />,
)
