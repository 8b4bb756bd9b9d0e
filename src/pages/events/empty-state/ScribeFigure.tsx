/*
 * Paints the ghost as one SVG group for whatever mood it is given. Body, face, scroll and hat
 * follow in paint order, so the scroll lies over the body and the hat over the top of the head.
 * The mood picks the eyes, mouth and brows, and is also put on the group as data-mood for styling.
 * It must be rendered inside an svg element, which the caller provides.
 */
import { useId } from 'react'
import { ScribeEyes, ScribeMouth } from './ScribeFace'
import styles from './ScribeFigure.module.css'
import type { ScribeMood } from './useScribeMood'

/**
 * The outline is symmetrical around x 80, from 42 to 118. Its wavy hem is four curves, each 19
 * wide, which lead back from 118 to 42.
 */
const BODY = 'M42 90c0-26 16-42 38-42s38 16 38 42v38c0 13-13 14-19 4-4 11-15 11-19 0-4 11-15 11-19 0-6 10-19 9-19-4Z'

const CROSS_BROWS = 'M58 71l14 5M102 71l-14 5'
/**
 * A mood without an entry gives undefined, and then no brow path is drawn.
 */
const BROWS: Partial<Record<ScribeMood, string>> = {
  annoyed: CROSS_BROWS,
  angry: CROSS_BROWS,
  sulk: 'M58 77q8 0 13-5M102 77q-8 0-13-5',
}

/** The scribe itself: a ghost in a wizard's hat, holding its scroll. */
export function ScribeFigure({ mood }: { mood: ScribeMood }) {
  // The fill finds the gradient by its id, and ids count for the whole page. A generated one keeps
  // several figures from picking up each other's gradient.
  const shadeId = useId()
  const brows = BROWS[mood]

  return (
    <g className={styles.figure} data-mood={mood}>
      <radialGradient id={shadeId} cx="38%" cy="32%" r="80%">
        <stop offset="0.3" className={styles.lit} />
        <stop offset="1" className={styles.shaded} />
      </radialGradient>
      <path d={BODY} fill={`url(#${shadeId})`} className={styles.body} />

      <ellipse cx={55} cy={93} rx={6.5} ry={4} className={styles.cheek} />
      <ellipse cx={105} cy={93} rx={6.5} ry={4} className={styles.cheek} />
      <ScribeEyes mood={mood} />
      <ScribeMouth mood={mood} />
      {brows && <path d={brows} className={styles.line} />}

      <g transform="rotate(-4 80 118)">
        <path d="M58 109q22 3 44 0v18q-22 3-44 0Z" className={styles.parchment} />
        <path d="M66 116q3-2 6 0t6 0 6 0 6 0l4-.5M66 122q3-2 6 0t6 0 6 0" className={styles.writing} />
        <rect x={53} y={106} width={7} height={24} rx={3.5} className={styles.roll} />
        <rect x={100} y={106} width={7} height={24} rx={3.5} className={styles.roll} />
        <ellipse cx={51} cy={118} rx={5.5} ry={4.5} className={styles.hand} />
        <ellipse cx={109} cy={118} rx={5.5} ry={4.5} className={styles.hand} />
      </g>

      <g className={styles.hat}>
        <path d="M35 62c4-9 24-13 45-13s41 2 45 10c1 5-14 7-44 7s-47 1-46-4Z" className={styles.brim} />
        <path
          d="M54 55c7-14 11-31 25-42 10-8 27-5 34 13-7-5-14-5-16 1 0 9 4 18 9 27-14 6-38 7-52 1Z"
          className={styles.cone}
        />
        <path d="M57.5 47c13 5 32 4 44.5-1l4 8c-14 6-38 7-52 1Z" className={styles.band} />
        <path d="m81 25 2.2 4.7 5.1.6-3.8 3.5 1 5.1-4.5-2.6-4.5 2.6 1-5.1-3.8-3.5 5.1-.6Z" className={styles.star} />
        <circle cx={113} cy={28} r={3.5} className={styles.band} />
      </g>

      {mood === 'sleep' && <circle cx={91} cy={92} r={7} className={styles.noseBubble} />}
    </g>
  )
}
