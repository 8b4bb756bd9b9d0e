import { CombinedSelect, type CombinedSelectProps } from '@/components/CombinedSelect/CombinedSelect'
import { useField, type FieldBinding } from './useField'

type Taken = 'selectValue' | 'inputValue' | 'onSelectChange' | 'onInputChange' | 'error'

interface BoundCombinedSelectProps extends Omit<CombinedSelectProps, Taken> {
  selectName: string
  inputName: string
}

function store(field: FieldBinding<string>, text = '') {
  field.setValue(text)
  field.setTouched()
}

export function BoundCombinedSelect({ selectName, inputName, ...props }: BoundCombinedSelectProps) {
  const select = useField<string>(selectName)
  const input = useField<string>(inputName)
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
