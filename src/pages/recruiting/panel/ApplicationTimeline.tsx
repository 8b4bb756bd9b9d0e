/*
 * Renders an application's events as an ordered list split into days. The list drops kinds without
 * an entry in LINES, has groupEventsByDay sort and group the rest, then picks the component for
 * each event by its kind. Status changes, notes and messages thus share one chronology but have
 * their own markup. A ref from useFollowEnd sits on the list element, so growth in the number of
 * events scrolls to its last item.
 */
import { RecruitingEventKind, RecruitingStatus } from '@tarnwick/common'
import { Fragment, useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import type { RecruitingEvent } from '@/api/records/recruiting'
import { IconLock } from '@/components/icons/IconLock'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { Picture } from '@/components/Picture/Picture'
import { Status } from '@/components/Status/Status'
import { toneClass } from '@/components/styles/tone'
import { cx } from '@/utils/cx'
import { DATE_FORMATS, formatDate, toDate } from '@/utils/dates'
import { lowerCase } from '@/utils/text'
import { RECRUITING_STATUS_TONES } from '../entries/statuses'
import styles from './ApplicationTimeline.module.css'
import { groupEventsByDay } from './conversation'

interface ApplicationTimelineProps {
  events: RecruitingEvent[]
  playerName: string
  onOpenImage: (url: string) => void
}

/**
 * Lines get the same props whatever their kind, so that LINES can be used without a case for each;
 * StatusLine and Note simply leave playerName and onOpenImage alone.
 */
interface LineProps extends Omit<ApplicationTimelineProps, 'events'> {
  event: RecruitingEvent
}

/**
 * Shows the time of day alone, because the date already stands in the day heading; the full
 * timestamp stays in the dateTime attribute.
 */
function Time({ event }: { event: RecruitingEvent }) {
  return (
    <time dateTime={event.createdAt} className={styles.time}>
      {formatDate(event.createdAt, DATE_FORMATS.TIME)}
    </time>
  )
}

function StatusLine({ event }: LineProps) {
  const { t } = useTranslation()
  // A status event without a status counts as NEW, and so reads as the application being sent
  // rather than as a change.
  const status = event.status ?? RecruitingStatus.NEW
  const tone = RECRUITING_STATUS_TONES[status]
  const author = event.author?.nickname
  const change = t(author ? 'recruiting.timeline.status_changed_by' : 'recruiting.timeline.status_changed', {
    author,
    status: t(`recruiting.status.${lowerCase(status)}`),
  })
  return (
    <li className={cx(styles.caption, styles.status, toneClass(tone))}>
      <Status dot color={tone} />
      <span>{status === RecruitingStatus.NEW ? t('recruiting.timeline.sent') : change}</span>
      <Time event={event} />
    </li>
  )
}

function Note({ event }: LineProps) {
  const { t } = useTranslation()
  return (
    <li className={cx(styles.bubble, styles.note)}>
      <div className={styles.caption}>
        <IconLock size={12} aria-hidden />
        {event.author?.nickname || t('recruiting.timeline.clan')}
        <Time event={event} />
      </div>
      <p>{event.text}</p>
    </li>
  )
}

function Message({ event, playerName, onOpenImage }: LineProps) {
  const { t } = useTranslation()
  const { imageUrl, text, author } = event
  // Direction decides the side, the icon and the name: outgoing messages name their author, or the
  // clan when there is no nickname, and incoming ones name the player.
  const isOutgoing = event.kind === RecruitingEventKind.MESSAGE_OUT
  return (
    <li className={cx(styles.message, isOutgoing && styles.outgoing)}>
      <div className={styles.bubble}>
        {imageUrl && (
          <button
            type="button"
            className={styles.picture}
            aria-label={t('recruiting.timeline.open_picture')}
            onClick={() => onOpenImage(imageUrl)}
          >
            <Picture src={imageUrl} alt="" loading="lazy" />
          </button>
        )}
        {text && <p>{text}</p>}
      </div>
      <div className={styles.caption}>
        {isOutgoing && <IconTelegram size={12} aria-hidden />}
        {isOutgoing
          ? t('recruiting.timeline.via_bot', { name: author?.nickname || t('recruiting.timeline.clan') })
          : playerName}
        <Time event={event} />
      </div>
    </li>
  )
}

/** A kind that only a newer server knows has no line. */
const LINES = { STATUS: StatusLine, NOTE: Note, MESSAGE_IN: Message, MESSAGE_OUT: Message }

/** Brings the end of the list into view whenever the list grows, though not when it is first shown. */
function useFollowEnd(count: number) {
  const listRef = useRef<HTMLOListElement>(null)
  // Starts at the first count, so the effect's first run finds nothing new and leaves the scroll
  // position alone.
  const shownCount = useRef(count)
  useEffect(() => {
    if (count > shownCount.current) {
      const behavior = window.matchMedia('(prefers-reduced-motion: reduce)').matches ? 'auto' : 'smooth'
      listRef.current?.lastElementChild?.scrollIntoView({ block: 'nearest', behavior })
    }
    // Stored after shrinking too: going from 4 events to 3 doesn't scroll, but the next one, back
    // at 4, does.
    shownCount.current = count
  }, [count])
  return listRef
}

/**
 * Filtering comes before grouping, so a day that holds nothing but unknown kinds gets no heading.
 */
export function ApplicationTimeline({ events, ...shared }: ApplicationTimelineProps) {
  const { i18n } = useTranslation()
  const listRef = useFollowEnd(events.length)

  return (
    <ol ref={listRef} className={styles.timeline}>
      {groupEventsByDay(events.filter(({ kind }) => Object.hasOwn(LINES, kind))).map((group) => (
        <Fragment key={group.day}>
          <li className={styles.day}>
            {toDate(group.day).toLocaleDateString(i18n.language, { day: 'numeric', month: 'long', year: 'numeric' })}
          </li>
          {group.events.map((event) => {
            // Safe to index because the filter kept just the kinds that are LINES' own keys; an
            // unknown kind would give undefined here and break the render.
            const Line = LINES[event.kind]
            return <Line key={event.id} event={event} {...shared} />
          })}
        </Fragment>
      ))}
    </ol>
  )
}
