import { useState } from 'react'

/** The last value that there was: a read that fails has none, and would take away what is in use. */
export function useKept<Value>(value: Value | undefined, isInUse = true): Value | undefined {
  const [kept, setKept] = useState(value)
  const current = value ?? (isInUse ? kept : undefined)
  if (current !== kept) setKept(current)
  return current
}
