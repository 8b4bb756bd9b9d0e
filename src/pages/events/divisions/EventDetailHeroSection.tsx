/*
 * Draws the head of the event page: breadcrumbs, title, date and time over an optional picture,
 * with a countdown to the start. The date and time texts serve twice, since they are shown as
 * facts and also combined by `eventStart` into the moment that the countdown runs to.
 */
import { useTranslation } from 'react-i18next'
import { type BreadcrumbItem, Breadcrumbs } from '@/components/Breadcrumbs/Breadcrumbs'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { IconClock } from '@/components/icons/IconClock'
import { Picture } from '@/components/Picture/Picture'
import { cx } from '@/utils/cx'
import { longDayLabel } from '@/utils/dateLabels'
import banner from '../banner.module.css'
import { CountdownBlocks } from '../CountdownBlocks'
import { eventStart } from '../eventTiming'
import { useCountdown } from '../useCountdown'
import styles from './EventDetailHeroSection.module.css'

interface EventDetailHeroSectionProps {
  title: string
  date: string
  time: string
  /**
   * Without it no picture is rendered. The picture has an empty `alt`, so screen readers pass over
   * it.
   */
  backgroundImage?: string
  breadcrumbs: BreadcrumbItem[]
}

export function EventDetailHeroSection({
  title,
  date,
  time,
  backgroundImage,
  breadcrumbs,
}: EventDetailHeroSectionProps) {
  const { t } = useTranslation()
  return (
    <div className={cx(banner.shaded, styles.hero)}>
      {backgroundImage && <Picture src={backgroundImage} fallback={null} alt="" className={banner.picture} />}
      <Breadcrumbs items={breadcrumbs} />
      <div className={styles.row}>
        <div className={styles.text}>
          <h1 className={styles.title}>{title}</h1>
          <ul className={styles.facts} aria-label={t('event_detail.event_details')}>
            <li className={cx(banner.glass, styles.fact)}>
              <IconCalendar size={16} aria-hidden />
              {longDayLabel(date, t)}
            </li>
            <li className={cx(banner.glass, styles.fact)}>
              <IconClock size={16} aria-hidden />
              {time}
            </li>
          </ul>
        </div>
        <HeroCountdown targetDate={eventStart({ date, time })} />
      </div>
    </div>
  )
}

/** Unlike the countdown of the events page, this one always shows the days. */
function HeroCountdown({ targetDate }: { targetDate: Date }) {
  const { t } = useTranslation()
  // The hook sits in this small component so that the re-renders it causes stay within the timer
  // and do not redraw the whole hero.
  const left = useCountdown(targetDate)
  // The order of the list is the order on screen. `as const` keeps the units as literal types,
  // which lets them index the countdown and form translation keys that can be checked.
  const parts = (['days', 'hours', 'minutes', 'seconds'] as const).map((unit) => ({
    value: left[unit],
    unit: t(`event_detail.countdown.${unit}`),
  }))

  // With `aria-atomic` a screen reader announces the whole timer and not just the number that
  // changed, which would mean little alone.
  return (
    <div role="timer" aria-live="polite" aria-atomic className={cx(banner.timerBox, styles.countdown)}>
      <p className={banner.caption}>{t('events.event_starts_in')}</p>
      <CountdownBlocks parts={parts} />
    </div>
  )
}
