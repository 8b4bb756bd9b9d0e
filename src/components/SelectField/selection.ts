/*
 * Pure helpers for choosing, filtering and naming options; they return new arrays and leave the
 * given ones untouched.
 */
import type { SelectOption } from './types'

/**
 * Choosing "a" again turns ['a'] into [], or into ['a', 'a'] with duplicates.
 */
export function withChoice<Value>(values: readonly Value[], value: Value, allowDuplicates = false): Value[] {
  return allowDuplicates || !values.includes(value) ? [...values, value] : withoutChoice(values, value)
}

/** With duplicates allowed only the last occurrence goes. */
export function withoutChoice<Value>(values: readonly Value[], value: Value, allowDuplicates = false): Value[] {
  // For a value that is absent this is -1, which equals no index, so nothing is removed.
  const last = values.lastIndexOf(value)
  return values.filter((item, index) => (allowDuplicates ? index !== last : item !== value))
}

export function optionsMatching<Option extends SelectOption>(options: readonly Option[], search: string): Option[] {
  // A search of blanks becomes empty and matches every label.
  const wanted = search.trim().toLowerCase()
  return options.filter((option) => option.label.toLowerCase().includes(wanted))
}

export function optionId(listId: string, index: number): string {
  return `${listId}-option-${index}`
}
