import { addDays, addMonths } from '@/utils/dates'

const STEPS: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 }

const JUMPS: Partial<Record<string, (day: Date, months: number) => Date>> = {
  Home: (day) => addDays(day, -day.getDay()),
  End: (day) => addDays(day, 6 - day.getDay()),
  PageUp: (day, months) => addMonths(day, -months),
  PageDown: (day, months) => addMonths(day, months),
}

/** Beyond this many disabled days or weeks in a row there is nothing to find. */
const FURTHEST_STEP = 60

/**
 * Where a key leads from `day`, or nothing for a key that does not move. An arrow passes over disabled days, and a jump
 * stops short of them; where no other day can be chosen, the answer is `day` itself.
 */
export function dayByKey(
  day: Date,
  { key, shiftKey }: { key: string; shiftKey: boolean },
  isEnabled: (day: Date) => boolean,
): Date | undefined {
  const step = STEPS[key]
  if (step) {
    const days = Array.from({ length: FURTHEST_STEP }, (_, index) => addDays(day, step * (index + 1)))
    return days.find(isEnabled) ?? day
  }
  let target = JUMPS[key]?.(day, shiftKey ? 12 : 1)
  while (target && target.getTime() !== day.getTime() && !isEnabled(target))
    target = addDays(target, target < day ? 1 : -1)
  return target
}
