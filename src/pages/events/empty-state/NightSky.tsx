/*
 * Draws a decorative night landscape from fixed tables, with no state or timers of its own.
 * Positions and delays go into inline styles, while the CSS module supplies the rest of the look.
 * Order in the markup is paint order, so later shapes cover earlier ones.
 */
import { cx } from '@/utils/cx'
import styles from './NightSky.module.css'

/** Per cent from the left, per cent from the top, delay of the twinkle in milliseconds. */
// prettier-ignore
const NIGHT_SKY_STARS = [
  [6, 12, 0], [14, 34, 900], [22, 8, 1800], [31, 22, 400], [38, 6, 2600],
  [47, 18, 1300], [58, 9, 2100], [66, 28, 600], [74, 11, 3000], [83, 24, 1500],
  [91, 7, 2400], [95, 38, 700], [3, 46, 2800], [12, 62, 1100], [88, 55, 300],
  [97, 70, 1900], [8, 82, 2500], [92, 86, 1000], [27, 44, 3300], [72, 46, 2200],
] as const

/** Per cent from the left, delay of the rise in milliseconds. */
// prettier-ignore
const NIGHT_SKY_FIREFLIES = [
  [18, 0], [29, 2600], [41, 5200], [55, 1300], [64, 3900], [76, 700], [86, 4600], [10, 6100],
] as const

/**
 * Every piece starts with an absolute M and ends with Z, so they can be joined without a separator
 * into one path. Their feet stand at y 130, and the near hills, painted afterwards with a crest
 * around y 112 at x 950, hide that edge.
 */
const CASTLE = [
  'M880 130V84h8v-5h8v5h8v-5h8v5h70v-5h8v5h8v-5h8v5h14v46Z',
  'M858 130V66l-4-5V48h7v6h6v-6h8v6h6v-6h7v13l-4 5v64Z',
  'M1010 130V70l-4-5V52h7v6h6v-6h8v6h6v-6h7v13l-4 5v60Z',
  'M916 130V48h-5l19-40 19 40h-5v82Z',
  'M956 130V60h-4l15-30 15 30h-4v70Z',
].join('')

/**
 * The left value doubles as the React key, so a new star or firefly needs one that its own table
 * doesn't use yet. The entry [14, 34, 900] becomes left 14%, top 34% and a delay of 900ms.
 */
export function NightSky({ className }: { className?: string }) {
  return (
    <div className={cx(styles.sky, className)} data-decoration aria-hidden>
      <svg viewBox="0 0 48 48" className={styles.moon}>
        <path d="M29 3a21.5 21.5 0 1 0 16 30A18 18 0 0 1 29 3Z" />
      </svg>
      <span className={styles.shootingStar} />
      <span className={cx(styles.shootingStar, styles.later)} />
      {NIGHT_SKY_STARS.map(([left, top, delay]) => (
        <span
          key={left}
          className={styles.star}
          style={{ left: `${left}%`, top: `${top}%`, animationDelay: `${delay}ms` }}
        />
      ))}
      <svg viewBox="0 0 1200 160" preserveAspectRatio="xMaxYMax slice" className={styles.land}>
        <path
          d="M0 96c90-34 170-38 270-12s170 24 270-2 200-14 290 16 250-22 370-16v78H0Z"
          className={styles.farHills}
        />
        <path d={CASTLE} className={styles.castle} />
        <path d="M926 72V62a4 4 0 0 1 8 0v10Z" className={styles.window} />
        <path d="M1020 88v-8a3 3 0 0 1 6 0v8Z" className={cx(styles.window, styles.later)} />
        <path d="M0 128c120-24 230-18 350 2s250 14 380-4 300-20 470 6v28H0Z" className={styles.nearHills} />
      </svg>
      {NIGHT_SKY_FIREFLIES.map(([left, delay]) => (
        <span key={left} className={styles.firefly} style={{ left: `${left}%`, animationDelay: `${delay}ms` }} />
      ))}
    </div>
  )
}
