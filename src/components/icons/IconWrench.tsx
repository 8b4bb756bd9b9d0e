/*
 * Strokes a wrench as one closed outline, at SVG's default width of 1.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconWrench = createIcon(
  'IconWrench',
  '0 0 14 14',
  <path
    {...OUTLINE}
    d="M10.7 1.2a3.7 3.7 0 0 0-4.6 4.7l-4.6 4.5a1.48 1.48 0 0 0 2.1 2.1l4.5-4.6a3.7 3.7 0 0 0 4.7-4.6l-2.1 2.1-1.7-0.4-0.4-1.7z"
  />,
)
