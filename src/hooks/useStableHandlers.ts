import { useLayoutEffect, useRef, useState } from 'react'

/**
 * One object, for the component's life, whose functions call the latest render's handlers. Memoised rows can take it
 * without being drawn again whenever a handler's closure changes. Not for calling during a render.
 */
export function useStableHandlers<Handlers extends Record<keyof Handlers, (...args: never[]) => void>>(
  handlers: Handlers,
): Handlers {
  const latest = useRef(handlers)
  useLayoutEffect(() => {
    latest.current = handlers
  })

  const [stable] = useState(() => {
    const names = Object.keys(handlers) as (keyof Handlers)[]
    return Object.fromEntries(
      names.map((name) => [name, (...args: never[]) => latest.current[name](...args)]),
    ) as Handlers
  })
  return stable
}
