/*
 * Fills a card with two openings, leaving a solid stripe between y 8 and 12.
 */
import { createIcon } from './createIcon'

export const IconCreditCard = createIcon(
  'IconCreditCard',
  '0 0 24 24',
  <path d="M20 8H4V6H20M20 18H4V12H20M20 4H4C2.89 4 2 4.89 2 6V18A2 2 0 0 0 4 20H20A2 2 0 0 0 22 18V6C22 4.89 21.1 4 20 4Z" />,
)
