/*
 * Shows the time left until a date as labelled blocks, worked out again on each tick of the
 * one-second countdown.
 */
import { useTranslation } from 'react-i18next'
import { CountdownBlocks } from '../CountdownBlocks'
import { useCountdown } from '../useCountdown'

export function CountdownTimer({ targetDate, className }: { targetDate: Date; className?: string }) {
  const { t } = useTranslation()
  const left = useCountdown(targetDate)
  // The days block goes once no whole day is left; the other three stay even at zero.
  const parts = (['days', 'hours', 'minutes', 'seconds'] as const)
    .filter((unit) => unit !== 'days' || left.days > 0)
    .map((unit) => ({ value: left[unit], unit: t(`events.countdown.${unit}`) }))

  return <CountdownBlocks role="timer" aria-label={t('events.event_starts_in')} parts={parts} className={className} />
}
