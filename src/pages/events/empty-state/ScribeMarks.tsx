/*
 * Adds the signs of a mood beside the head: letters for sleep, strokes for startled, a vein for
 * annoyed and angry, and steam for angry. Yawn and sulk draw nothing.
 */
import styles from './ScribeMarks.module.css'
import type { ScribeMood } from './useScribeMood'

/** Three letters Z, each larger than the one below. */
const SNORES = ['M126 48h5l-5 6h5', 'M134 34h6l-6 7h6', 'M142 13h9l-9 12h9']

/** What floats around the scribe's head. */
export function ScribeMarks({ mood }: { mood: ScribeMood }) {
  // The snore delay grows with the index, giving 0s, 0.7s and 1.4s, so the letters start from the
  // lowest up.
  return (
    <>
      {mood === 'sleep' &&
        SNORES.map((letter, index) => (
          <path key={letter} d={letter} className={styles.snore} style={{ animationDelay: `${index * 0.7}s` }} />
        ))}
      {mood === 'startled' && <path d="M134 26l-1 13M132.5 47v.1" className={styles.alarm} />}
      {(mood === 'annoyed' || mood === 'angry') && (
        <path d="M130 30q1 7-6 7M136 30q0 7 7 6M124 43q7-1 7 6M143 42q-7 0-6 7" className={styles.vein} />
      )}
      {mood === 'angry' &&
        [30, 130].map((x) => (
          <g key={x} className={styles.steam}>
            <circle cx={x} cy={76} r={6} />
            <circle cx={x - 5} cy={80} r={4} />
            <circle cx={x + 5} cy={80} r={4.5} />
          </g>
        ))}
    </>
  )
}
