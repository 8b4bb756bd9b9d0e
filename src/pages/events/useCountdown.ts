import { useNow } from '@/hooks/useNow'
import { splitCountdown } from './eventTiming'

/** The time left until `target`, renewed every second. */
export function useCountdown(target: Date) {
  return splitCountdown(target, useNow(1000))
}
