import { useCallback, useState } from 'react'
import { readStoredValue, writeStoredValue } from '@/store/storage'

/** State that survives a restart. `name` is bare ("members"): the store adds its prefix. */
export function usePersistedState<Value>(name: string, fallback: Value): [Value, (value: Value) => void] {
  const [value, setValue] = useState(() => readStoredValue(name, fallback))

  const persist = useCallback(
    (next: Value) => {
      writeStoredValue(name, next)
      setValue(next)
    },
    [name],
  )

  return [value, persist]
}
