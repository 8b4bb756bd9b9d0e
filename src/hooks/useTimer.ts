import { useEffect, useState } from 'react'

function createTimer() {
  let handle: number | undefined
  const cancel = () => window.clearTimeout(handle)
  const start = (action: () => void, delay: number) => {
    cancel()
    handle = window.setTimeout(action, delay)
  }
  return { start, cancel }
}

/** One pending action: starting again replaces it, and it goes away with the component. */
export function useTimer() {
  const [timer] = useState(createTimer)
  useEffect(() => timer.cancel, [timer])
  return timer
}
