import type { ReactNode } from 'react'

export interface FilterChip {
  key: string
  label: ReactNode
  onRemove: () => void
}

/** One chip per chosen value. A value that no option has is labelled with itself. */
export function buildFilterChips<Value extends string | number>(
  prefix: string,
  options: readonly { value: string | number; label: ReactNode }[],
  values: readonly Value[],
  setValues: (values: Value[]) => void,
): FilterChip[] {
  return values.map((value) => ({
    key: `${prefix}-${value}`,
    label: options.find((option) => option.value === value)?.label ?? value,
    onRemove: () => setValues(values.filter((other) => other !== value)),
  }))
}
