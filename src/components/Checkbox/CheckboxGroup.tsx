/*
 * Draws one checkbox per option and keeps no selection of its own: a change hands the owner a new
 * array, and the boxes follow the `value` that comes back.
 */
import { ChoiceGroup, type ChoiceGroupProps, type ChoiceOption } from '@/components/Field/Choice'
import { Checkbox } from './Checkbox'

export type CheckboxOption<Value extends string = string> = ChoiceOption<Value>

export interface CheckboxGroupProps<Value extends string> extends ChoiceGroupProps {
  /**
   * Values must be unique, since they serve as React keys and as the identity of a choice.
   */
  options: readonly CheckboxOption<Value>[]
  value?: readonly Value[]
  /** The values come in the order their boxes were checked. */
  onChange?: (value: Value[]) => void
}

/**
 * With ['b'] chosen, checking 'a' reports ['b', 'a'], and unchecking 'b' then reports ['a']. The
 * old array is never changed in place.
 */
export function CheckboxGroup<Value extends string = string>({
  options,
  value = [],
  onChange,
  size,
  disabled,
  ...groupProps
}: CheckboxGroupProps<Value>) {
  return (
    <ChoiceGroup {...groupProps} role="group">
      {options.map((option) => (
        <Checkbox
          key={option.value}
          label={option.label}
          size={size}
          disabled={disabled || option.disabled}
          checked={value.includes(option.value)}
          onChange={(checked) =>
            onChange?.(checked ? [...value, option.value] : value.filter((item) => item !== option.value))
          }
        />
      ))}
    </ChoiceGroup>
  )
}
