import { useState, type ReactNode } from 'react'

interface StatefulProps<Value> {
  initial: Value
  children: (field: { value: Value; onChange: (value: Value) => void }) => ReactNode
}

/** Holds the value of a controlled component, so that its demo can be used. */
export function Stateful<Value>({ initial, children }: StatefulProps<Value>) {
  const [value, onChange] = useState(initial)
  return children({ value, onChange })
}
