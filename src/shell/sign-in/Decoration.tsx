/*
 * Draws a backdrop of 43 animated specks, whose places and timings are worked out once, when the
 * module is evaluated.
 */
import styles from './Decoration.module.css'

/**
 * `seconds` is a base: a speck's cycle lasts from 0.75 to just under 1.25 times as long, so 12 to
 * 20 seconds for an orb.
 */
const LAYERS = [
  { className: styles.orb, count: 6, seconds: 16 },
  { className: styles.particle, count: 12, seconds: 12 },
  { className: styles.goldenParticle, count: 6, seconds: 14 },
  { className: styles.sparkle, count: 15, seconds: 4 },
  { className: styles.wisp, count: 4, seconds: 18 },
]

/**
 * Wraps a growing value back below 1: for index 2, `left` is 0.1 + 1.5098 = 1.6098, which gives
 * 60.98%.
 */
const fraction = (value: number) => value % 1

// Irrational steps scatter the specks evenly, and the same way on every visit.
const SPECKS = LAYERS.flatMap((layer) => Array.from({ length: layer.count }, () => layer)).map(
  ({ className, seconds }, index) => ({
    className,
    style: {
      left: `${100 * fraction(0.1 + index * 0.7549)}%`,
      top: `${100 * fraction(0.15 + index * 0.5698)}%`,
      animationDuration: `${seconds * (0.75 + fraction(index * 0.618) / 2)}s`,
      animationDelay: `${-seconds * fraction(index * 0.4142)}s`,
    },
  }),
)

export function Decoration() {
  return (
    <div className={styles.sky} data-decoration aria-hidden>
      {SPECKS.map((speck, index) => (
        <span key={index} {...speck} />
      ))}
    </div>
  )
}
