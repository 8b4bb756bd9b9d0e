/*
 * Fills a downward arrow above a separate bar.
 */
import { createIcon } from './createIcon'

export const IconDownload = createIcon(
  'IconDownload',
  '0 0 24 24',
  <path d="M5 20H19V18H5M19 9H15V3H9V9H5L12 16L19 9Z" />,
)
