import { useLayoutEffect } from 'react'
import { Choice, type ChoiceProps } from '@/components/Field/Choice'
import { useOwnRef } from '@/components/Field/useOwnRef'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconMinus } from '@/components/icons/IconMinus'
import styles from './Checkbox.module.css'

export interface CheckboxProps extends ChoiceProps {
  /** The mixed state, which stands for a partial choice. */
  indeterminate?: boolean
}

export function Checkbox({ indeterminate = false, ref, ...props }: CheckboxProps) {
  const inputRef = useOwnRef(ref)

  // After every render, because a click clears the flag whether or not the property changes.
  useLayoutEffect(() => {
    if (inputRef.current) inputRef.current.indeterminate = indeterminate
  })

  return (
    <Choice {...props} ref={inputRef} type="checkbox" markClassName={styles.box}>
      {indeterminate ? <IconMinus /> : props.checked && <IconCheck />}
    </Choice>
  )
}
