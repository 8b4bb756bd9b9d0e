/*
 * Fills a ring, a diamond needle and a hub. Inner contours run against the outer ones, which
 * hollows the ring and needle.
 */
import { createIcon } from './createIcon'

export const IconCompass = createIcon(
  'IconCompass',
  '0 0 512 512',
  <path d="M8 256a248 248 0 1 1 496 0a248 248 0 1 1-496 0zM56 256a200 200 0 1 0 400 0a200 200 0 1 0-400 0zM382 130 310 310 130 382 202 202zM228 228l-38 94 94-38 38-94zM234 256a22 22 0 1 1 44 0a22 22 0 1 1-44 0z" />,
)
