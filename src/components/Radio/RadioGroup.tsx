/*
 * Draws a `Radio` for every option and keeps no state: the caller stores what `onChange` hands
 * over and passes it back as `value`, which decides the checked option.
 */
import { ChoiceGroup, type ChoiceGroupProps, type ChoiceOption } from '@/components/Field/Choice'
import { Radio } from './Radio'

export type RadioOption<Value extends string = string> = ChoiceOption<Value>

export interface RadioGroupProps<Value extends string> extends ChoiceGroupProps {
  /**
   * Shared by the radios, so the browser treats them as one set; two groups on a page need
   * different names.
   */
  name: string
  options: readonly RadioOption<Value>[]
  /**
   * Null or undefined leaves every option unchecked.
   */
  value?: Value | null
  onChange?: (value: Value) => void
}

export function RadioGroup<Value extends string = string>({
  name,
  options,
  value,
  onChange,
  size,
  disabled,
  ...groupProps
}: RadioGroupProps<Value>) {
  return (
    <ChoiceGroup {...groupProps} role="radiogroup">
      {options.map((option) => (
        <Radio
          key={option.value}
          name={name}
          value={option.value}
          label={option.label}
          size={size}
          disabled={disabled || option.disabled}
          checked={value === option.value}
          onChange={() => onChange?.(option.value)}
        />
      ))}
    </ChoiceGroup>
  )
}
