/*
 * Turns the scribe's mood into SVG eyes and a mouth, drawn in the coordinates of the figure around
 * them. The eyes are chosen by branching and the mouth by a table lookup, and neither part keeps
 * state.
 */
import type { ReactElement } from 'react'
import styles from './ScribeFigure.module.css'
import type { ScribeMood } from './useScribeMood'

/**
 * Horizontal centres of the eyes, 14 units either side of the face's middle at x 80, where the
 * mouths are centred too.
 */
const LEFT_EYE = 66
const RIGHT_EYE = 94

const closedEye = (x: number) => <path d={`M${x - 6} 82q6 7 12 0`} className={styles.line} />

/**
 * The pupil is a radius. Above 2 it gets a glint, so 3.8 and 3 shine while the angry 1.3 stays a
 * bare dot.
 */
const openEye = (x: number, pupil: number) => (
  <>
    <circle cx={x} cy={83} r={6.5} className={styles.eye} />
    <circle cx={x} cy={83} r={pupil} className={styles.ink} />
    {pupil > 2 && <circle cx={x + 1.3} cy={81.6} r={1.1} className={styles.glint} />}
  </>
)

/**
 * Sleep, yawn and sulk fall through to the closed eyes. Sleep also lays an open right eye over the
 * closed one, for the stylesheet to show or hide.
 */
export function ScribeEyes({ mood }: { mood: ScribeMood }) {
  if (mood === 'annoyed') return <path d={`M${LEFT_EYE - 6} 83h12M${RIGHT_EYE - 6} 83h12`} className={styles.line} />

  if (mood === 'startled' || mood === 'angry') {
    const pupil = mood === 'startled' ? 3.8 : 1.3
    return (
      <>
        {openEye(LEFT_EYE, pupil)}
        {openEye(RIGHT_EYE, pupil)}
      </>
    )
  }

  return (
    <>
      {closedEye(LEFT_EYE)}
      {closedEye(RIGHT_EYE)}
      {mood === 'sleep' && <g className={styles.peek}>{openEye(RIGHT_EYE, 3)}</g>}
    </>
  )
}

/**
 * The full Record makes the type checker demand a mouth for a newly added mood.
 */
const MOUTHS: Record<ScribeMood, ReactElement> = {
  sleep: <ellipse cx={80} cy={96} rx={2.6} ry={3} className={styles.snore} />,
  startled: <ellipse cx={80} cy={97} rx={3.4} ry={4.2} className={styles.ink} />,
  yawn: (
    <>
      <ellipse cx={80} cy={97} rx={7} ry={8.5} className={styles.ink} />
      <ellipse cx={80} cy={102} rx={4} ry={2.6} className={styles.tongue} />
    </>
  ),
  annoyed: <path d="M73 97h14" className={styles.line} />,
  angry: (
    <>
      <rect x={68} y={93} width={24} height={10} rx={4} className={styles.eye} />
      <path d="m69 99 3.7-3.5 3.7 4.5 3.6-4.5 3.6 4.5 3.7-4.5L91 99" className={styles.teeth} />
    </>
  ),
  sulk: <path d="M74 99q6-6 12 0" className={styles.line} />,
}

export function ScribeMouth({ mood }: { mood: ScribeMood }) {
  return MOUTHS[mood]
}
