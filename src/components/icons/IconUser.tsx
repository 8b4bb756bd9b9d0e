/*
 * Fills a person inside a ring; the head is a smaller ring and the shoulders a curved band.
 */
import { createIcon } from './createIcon'

export const IconUser = createIcon(
  'IconUser',
  '0 0 32 32',
  <path d="M1.5 16a14.5 14.5 0 1 1 29 0a14.5 14.5 0 1 1-29 0zM3.6 16a12.4 12.4 0 1 0 24.8 0a12.4 12.4 0 1 0-24.8 0zM11 12.5a5 5 0 1 1 10 0a5 5 0 1 1-10 0zM13.1 12.5a2.9 2.9 0 1 0 5.8 0a2.9 2.9 0 1 0-5.8 0zM7.5 26a8.6 7 0 0 1 17 0l-2 1a6.5 5.6 0 0 0-13 0z" />,
)
