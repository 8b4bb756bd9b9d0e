import { formatCooldown } from './cooldown'
import styles from './cooldown.module.css'

/** Nothing once the time has run out. */
export function RemainingTime({ seconds }: { seconds: number }) {
  return seconds > 0 && <span className={styles.remaining}>{formatCooldown(seconds)}</span>
}
