/*
 * Strokes a robot head with eyes, mouth, ears and antenna. The antenna's stem runs from y 15, the
 * ball's lower edge, to the head's top at y 23.
 */
import { createIcon, OUTLINE } from './createIcon'

export const IconRobot = createIcon(
  'IconRobot',
  '0 0 72 72',
  <g {...OUTLINE} strokeWidth={4}>
    <rect x={14} y={23} width={44} height={39} rx={8} />
    <circle cx={27} cy={38} r={3} />
    <circle cx={45} cy={38} r={3} />
    <circle cx={36} cy={11} r={4} />
    <path d="M28 52h16" />
    <path d="M36 15v8" />
    <path d="M7 37v11m58-11v11" />
  </g>,
)
