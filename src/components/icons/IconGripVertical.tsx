/*
 * Fills six dots in two columns of three. The view box is half as wide as it is high, so at size
 * 24 the dots span a centred 12 px strip.
 */
import { createIcon } from './createIcon'

export const IconGripVertical = createIcon(
  'IconGripVertical',
  '0 0 256 512',
  <>
    <circle cx={56} cy={96} r={44} />
    <circle cx={200} cy={96} r={44} />
    <circle cx={56} cy={256} r={44} />
    <circle cx={200} cy={256} r={44} />
    <circle cx={56} cy={416} r={44} />
    <circle cx={200} cy={416} r={44} />
  </>,
)
