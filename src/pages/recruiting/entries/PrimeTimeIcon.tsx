/*
 * Picks the icon for a prime time, with a clock when there is none.
 */
import type { PrimeTime } from '@tarnwick/common'
import { IconClock } from '@/components/icons/IconClock'
import { IconDay } from '@/components/icons/IconDay'
import { IconEvening } from '@/components/icons/IconEvening'
import { IconMorning } from '@/components/icons/IconMorning'
import { IconNight } from '@/components/icons/IconNight'

const PRIME_TIME_ICONS = { MORNING: IconMorning, DAY: IconDay, EVENING: IconEvening, NIGHT: IconNight }

export function PrimeTimeIcon({ primeTime }: { primeTime?: PrimeTime | null }) {
  // The clock also covers a value absent from the table. The capital letter is required for JSX to
  // treat the variable as a component.
  const Icon = (primeTime && PRIME_TIME_ICONS[primeTime]) || IconClock
  return <Icon />
}
