/*
 * Strokes three four-pointed stars of different size. Each curve's control point lies 0.16 of the
 * star's reach from its centre: for the largest, 26.88 of 168.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconSparklesOutline = createIcon(
  'IconSparklesOutline',
  '0 0 512 512',
  <path
    {...OUTLINE}
    strokeWidth={32}
    d="M216 136Q242.88 277.12 384 304Q242.88 330.88 216 472Q189.12 330.88 48 304Q189.12 277.12 216 136zM96 36Q105.6 86.4 156 96Q105.6 105.6 96 156Q86.4 105.6 36 96Q86.4 86.4 96 36zM396 56Q410.08 129.92 484 144Q410.08 158.08 396 232Q381.92 158.08 308 144Q381.92 129.92 396 56z"
  />,
)
