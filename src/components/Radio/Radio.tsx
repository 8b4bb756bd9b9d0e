/*
 * Draws one radio button through the shared `Choice`, adding the dot and, when the caller gives no
 * `id`, a generated one.
 */
import { useId } from 'react'
import { Choice, type ChoiceProps } from '@/components/Field/Choice'
import styles from './Radio.module.css'

export type RadioProps = ChoiceProps

export function Radio({ id, ...props }: RadioProps) {
  const generatedId = useId()
  return (
    <Choice {...props} id={id ?? generatedId} type="radio" markClassName={styles.circle}>
      <span className={styles.dot} />
    </Choice>
  )
}
