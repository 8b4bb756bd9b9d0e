/*
 * Renders the strings as an ordered list with its own visible numbers, counted from 1 and hidden
 * from screen readers; each string is also its React key, so no two steps may be equal.
 */
import { Typography } from '@/components/Typography/Typography'
import styles from './NumberedSteps.module.css'

export function NumberedSteps({ steps }: { steps: readonly string[] }) {
  return (
    <ol className={styles.steps}>
      {steps.map((step, index) => (
        <li key={step} className={styles.step}>
          <span className={styles.number} aria-hidden>
            {index + 1}
          </span>
          <Typography type="m-body" color="secondary">
            {step}
          </Typography>
        </li>
      ))}
    </ol>
  )
}
