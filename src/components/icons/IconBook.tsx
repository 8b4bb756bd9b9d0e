/*
 * Draws an open book with three text lines on each page.
 */
import { createIcon } from './createIcon'

/**
 * With evenodd the pages are holes, and a text line inside one is enclosed three times, so it is
 * filled again.
 */
export const IconBook = createIcon(
  'IconBook',
  '0 0 16 16',
  <path
    fill="currentColor"
    fillRule="evenodd"
    clipRule="evenodd"
    d="M1.5 2H6c0.8 0 1.5 0.3 2 0.9 0.5-0.6 1.2-0.9 2-0.9h4.5l0.5 0.5v10l-0.5 0.5H10c-0.8 0-1.4 0.5-2 1.3C7.4 13.5 6.8 13 6 13H1.5l-0.5-0.5v-10zM2 3v9h4c0.6 0 1.1 0.2 1.5 0.5V4.3C7.2 3.5 6.7 3 6 3zm6.5 1.3v8.2c0.4-0.3 0.9-0.5 1.5-0.5h4V3h-4c-0.7 0-1.2 0.5-1.5 1.3zM3 5h3v1h-3v-1zM10 5h3v1h-3v-1zM3 7h3v1h-3v-1zM10 7h3v1h-3v-1zM3 9h3v1h-3v-1zM10 9h3v1h-3v-1z"
  />,
)
