/*
 * Ties one control, a select joined with a text input, to two separate form fields.
 */
import { CombinedSelect, type CombinedSelectProps } from '@/components/CombinedSelect/CombinedSelect'
import type { FieldName, FormValues } from './types'
import { useField, type FieldBinding } from './useField'

type Taken = 'selectValue' | 'inputValue' | 'onSelectChange' | 'onInputChange' | 'error'

interface BoundCombinedSelectProps<Values> extends Omit<CombinedSelectProps, Taken> {
  selectName: FieldName<Values, string>
  inputName: FieldName<Values, string>
}

/**
 * Marks the field touched on the change itself, since no blur handler is passed to the control. An
 * undefined text is stored as an empty string.
 */
function store(field: FieldBinding<string>, text = '') {
  field.setValue(text)
  field.setTouched()
}

export function BoundCombinedSelect<Values extends FormValues = object>({
  selectName,
  inputName,
  ...props
}: BoundCombinedSelectProps<Values>) {
  const select = useField<string>(selectName)
  const input = useField<string>(inputName)
  // Both fields share one error slot: the select's error shows only when the input has none.
  return (
    <CombinedSelect
      {...props}
      selectValue={select.value}
      inputValue={input.value ?? ''}
      onSelectChange={(value) => store(select, value)}
      onInputChange={(text) => store(input, text)}
      error={input.error ?? select.error}
    />
  )
}
