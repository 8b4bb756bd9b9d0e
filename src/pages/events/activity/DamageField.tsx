import { useState } from 'react'
import { TextField } from '@/components/TextField/TextField'
import { formatCompact } from '@/utils/numbers'
import { parseDamageInput } from './parseDamageInput'

interface DamageFieldProps {
  label?: string
  value: number
  onChange: (value: number) => void
  'aria-label'?: string
}

export function DamageField({ value, onChange, ...naming }: DamageFieldProps) {
  const [typed, setTyped] = useState<string>()

  // The shown text is rounded, so merely passing through the field must not write it back.
  function commit() {
    if (typed !== undefined) onChange(parseDamageInput(typed))
    setTyped(undefined)
  }

  return <TextField {...naming} size="s" value={typed ?? formatCompact(value)} onChange={setTyped} onBlur={commit} />
}
