/*
 * Draws a formula as a row of pills joined by operators, with any hints written out after it.
 */
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import styles from './explanation.module.css'
import type { Formula } from './partySteps'

/** A line of pills; an item without a value is a term of a general formula. */
export function renderFormulaBlock({ items, operators }: Formula, position: number) {
  // Operators sit between items, so item n takes operators[n − 1] and the first takes none: three
  // items with "+" and "=" read a + b = c. The last pill is styled as the result. A value of 0
  // still counts as a value and keeps its label.
  return (
    <div key={position} className={styles.block}>
      <div className={styles.line}>
        {items.map(({ value, label }, index) => (
          <span key={index} className={styles.term}>
            {index > 0 && <span className={styles.operator}>{operators[index - 1]}</span>}
            <span className={cx(styles.pill, index === items.length - 1 && styles.resultPill)}>
              <span className={styles.value}>{value ?? label}</span>
              {value !== undefined && <span className={styles.label}>{label}</span>}
            </span>
          </span>
        ))}
      </div>
      {items.map(
        ({ label, hint }, index) =>
          hint && (
            <Typography key={index} type="xs-body" color="secondary" tag="p">
              {label} — {hint}
            </Typography>
          ),
      )}
    </div>
  )
}
