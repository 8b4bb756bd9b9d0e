import { useEffect, useState } from 'react'

/** The time in milliseconds, read anew every `intervalMs`. `false` stops the clock at its last reading. */
export function useNow(intervalMs: number | false): number {
  const [now, setNow] = useState(Date.now)

  useEffect(() => {
    if (intervalMs === false) return
    const clock = setInterval(() => setNow(Date.now()), intervalMs)
    return () => clearInterval(clock)
  }, [intervalMs])

  return now
}
