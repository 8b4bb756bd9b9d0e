/*
 * Heads one event column with a picture, the day, the event type and optional actions. A
 * placeholder column takes an early exit and gets an open box with a "no data" text instead.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Avatar } from '@/components/Avatar/Avatar'
import { IconBoxOpen } from '@/components/icons/IconBoxOpen'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { DATE_FORMATS, formatDate, toDay } from '@/utils/dates'
import { firstLetters } from '@/utils/text'
import type { EventColumnEntry } from './eventEntries'
import styles from './headers.module.css'

interface EventHeaderProps {
  /**
   * The id is not read here, so a caller can describe an event that has none.
   */
  event: Omit<EventColumnEntry, 'id'>
  /** Takes precedence over the event's own pictures. */
  imageSrc?: string | null
  actions?: ReactNode
}

export function EventHeader({ event, imageSrc, actions }: EventHeaderProps) {
  const { t } = useTranslation()

  // A placeholder also carries a date and a type, but they only fill its shape and must not be
  // shown as an event's.
  if (event.eventType === 'empty') {
    return (
      <div className={styles.stack}>
        <span className={styles.emptyBox}>
          <IconWrapper icon={<IconBoxOpen />} aria-hidden />
        </span>
        <Typography type="xs-strong" color="tertiary" uppercase>
          {t('drop_splitting.no_data')}
        </Typography>
      </div>
    )
  }

  // The || operator also skips empty strings, so a blank imageSrc still falls back to the event's
  // logo and then its image.
  const picture = imageSrc || event.logoUrl || event.imageUrl
  return (
    <div className={cx(styles.stack, styles.event)}>
      <Avatar src={picture} text={firstLetters(event.type)} size="sm" shape="square" aria-hidden />
      <Typography type="xs-strong" uppercase>
        {formatDate(toDay(event.date), DATE_FORMATS.DATE_MONTH)}
      </Typography>
      <span className={styles.eventType} title={event.type}>
        {event.type}
      </span>
      {actions}
    </div>
  )
}
