/*
 * Strokes a bulb and a short base line at SVG's default width of 1.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconLightbulb = createIcon(
  'IconLightbulb',
  '0 0 14 14',
  <path {...OUTLINE} d="M5 8.6a4.2 4.2 0 1 1 4 0v2.2H5zM5.3 13h3.4" />,
)
