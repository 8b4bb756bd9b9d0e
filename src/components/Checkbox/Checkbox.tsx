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

export function Checkbox({ indeterminate = false, onChange, ref, ...props }: CheckboxProps) {
  const inputRef = useOwnRef(ref)

  function markIndeterminate() {
    if (inputRef.current) inputRef.current.indeterminate = indeterminate
  }
  useLayoutEffect(markIndeterminate)

  // A click clears the flag, and an owner that keeps its value does not render again.
  function handleChange(checked: boolean) {
    markIndeterminate()
    onChange?.(checked)
  }

  return (
    <Choice {...props} ref={inputRef} onChange={handleChange} type="checkbox" markClassName={styles.box}>
      {indeterminate ? <IconMinus /> : props.checked && <IconCheck />}
    </Choice>
  )
}
