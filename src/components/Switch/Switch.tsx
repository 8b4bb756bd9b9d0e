/*
 * Turns the shared checkbox into a switch with its own track and thumb. A missing checked becomes
 * false, so checked and aria-checked agree.
 */
import { Choice, type ChoiceProps } from '@/components/Field/Choice'
import styles from './Switch.module.css'

export interface SwitchProps extends ChoiceProps {
  /** Keeps the label for assistive technology only. */
  hideLabel?: boolean
}

export function Switch({ checked = false, ...props }: SwitchProps) {
  return (
    <Choice
      {...props}
      type="checkbox"
      role="switch"
      checked={checked}
      aria-checked={checked}
      markClassName={styles.track}
    >
      <span className={styles.thumb} />
    </Choice>
  )
}
