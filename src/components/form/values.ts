import type { FormTouched } from './types'

/** Marks every top-level field; it does not descend into records or lists. */
export function allTouched(values: object): FormTouched {
  return Object.fromEntries(Object.keys(values).map((name) => [name, true]))
}

function isPlainObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype
}

/** A deep copy of `next` that reuses every part of `previous` equal to it. Files and the like are not copied. */
export function snapshot<Value>(previous: unknown, next: Value): Value
export function snapshot(previous: unknown, next: unknown): unknown {
  if (next instanceof Date) return previous instanceof Date && Object.is(+previous, +next) ? previous : next
  if (Array.isArray(next)) {
    const old: unknown[] | undefined = Array.isArray(previous) ? previous : undefined
    const copy = next.map((item, index) => snapshot<unknown>(old?.[index], item))
    return old?.length === copy.length && copy.every((item, index) => Object.is(item, old[index])) ? old : copy
  }
  if (isPlainObject(next)) {
    const old = isPlainObject(previous) ? previous : undefined
    const copy = Object.fromEntries(Object.entries(next).map(([key, item]) => [key, snapshot(old?.[key], item)]))
    return old && Object.keys({ ...old, ...copy }).every((key) => Object.is(copy[key], old[key])) ? old : copy
  }
  return next
}

export function areEqual(first: object, second: object): boolean {
  return snapshot(first, second) === first
}
