/*
 * Fills a table with four cells cut out below a solid header row.
 */
import { createIcon } from './createIcon'

export const IconTable = createIcon(
  'IconTable',
  '0 0 24 24',
  <path d="M5 4H19A2 2 0 0 1 21 6V18A2 2 0 0 1 19 20H5A2 2 0 0 1 3 18V6A2 2 0 0 1 5 4M5 8V12H11V8H5M13 8V12H19V8H13M5 14V18H11V14H5M13 14V18H19V14H13Z" />,
)
