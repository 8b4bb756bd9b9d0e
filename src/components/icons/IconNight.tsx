/*
 * Fills a crescent with a hollow inside, sized by the surrounding text.
 */
import { createTextSizedIcon } from './createIcon'

export const IconNight = createTextSizedIcon(
  'IconNight',
  '0 0 64 64',
  <path d="M21 6A27.5 27.5 0 1 1 5 45C29 50 41 22 21 6zM32 9.8C42 28 31 49 15.5 50.5A22.5 22.5 0 0 0 32 9.8z" />,
)
