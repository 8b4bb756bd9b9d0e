import { useEffect, useState } from 'react'
import { splitCountdown } from './eventTiming'

/** The time left until `target`, renewed every second. */
export function useCountdown(target: Date) {
  const [, setTick] = useState(0)
  const targetTime = target.getTime()

  useEffect(() => {
    const timer = setInterval(() => setTick((tick) => tick + 1), 1000)
    return () => clearInterval(timer)
  }, [targetTime])

  return splitCountdown(target)
}
