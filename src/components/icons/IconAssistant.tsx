/*
 * Draws a speech bubble with two four-pointed stars inside.
 */
import { createIcon } from './createIcon'

/**
 * The evenodd rule leaves the bubble hollow between its two outlines, and the stars fill part of
 * that space.
 */
export const IconAssistant = createIcon(
  'IconAssistant',
  '0 0 24 24',
  <>
    <path
      fillRule="evenodd"
      d="M6 2h12a4 4 0 0 1 4 4v9a4 4 0 0 1-4 4H9l-5 3.5v-4A4 4 0 0 1 2 15V6a4 4 0 0 1 4-4zm0 1.8A2.2 2.2 0 0 0 3.8 6v9c0 1.2 0.9 2 2 2.2V19l2.6-1.8H18a2.2 2.2 0 0 0 2.2-2.2V6A2.2 2.2 0 0 0 18 3.8z"
    />
    <path d="M10.5 6.6Q11.24 10.46 15.1 11.2Q11.24 11.94 10.5 15.8Q9.76 11.94 5.9 11.2Q9.76 10.46 10.5 6.6z" />
    <path d="M16 5.4Q16.38 7.42 18.4 7.8Q16.38 8.18 16 10.2Q15.62 8.18 13.6 7.8Q15.62 7.42 16 5.4z" />
  </>,
)
