/*
 * Lays out the featured event: title, roster and enter button on one side, picture, manager
 * actions and timer on the other. The timing hook supplies both the state that picks the timer
 * box's content and the start that the countdown runs to. Two role lists gate the buttons
 * separately: `LEADERSHIP_ROLES` for entering the event, `CLAN_LEADERSHIP_ROLES` for editing and
 * deleting it. Edits and deletions are left to the callbacks passed in.
 */
import { CLAN_LEADERSHIP_ROLES, LEADERSHIP_ROLES } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { Button } from '@/components/Button/Button'
import { IconArrow } from '@/components/icons/IconArrow'
import { Permissions } from '@/components/Permissions/Permissions'
import { Picture } from '@/components/Picture/Picture'
import { cx } from '@/utils/cx'
import { buildPath, ROUTES } from '@/utils/routes'
import banner from '../banner.module.css'
import { EventActions, type ManagedEventProps } from '../event-list/EventActions'
import { useEventTiming } from '../useEventTiming'
import { CountdownTimer } from './CountdownTimer'
import { HeroRoster } from './HeroRoster'
import styles from './HeroSection.module.css'

export function HeroSection({ event, onEdit, onDelete }: ManagedEventProps) {
  const { t } = useTranslation()
  const navigate = useNavigate()
  // The result is memoised, so `startsAt` stays the same Date across renders while the event and
  // the language do. Only 'live' shows the start time as a sentence; any other state gets the
  // countdown.
  const { state, startsAt } = useEventTiming(event)
  // An event may carry no type. Then the pictures and the logo are left out, and the title stands
  // alone.
  const { type } = event

  // The type's image is drawn twice, as a blurred layer and as the cover of the scene. Both have
  // an empty alt text, since the section is already labelled with the event's title.
  return (
    <section className={styles.hero} aria-label={event.title}>
      {type?.imageUrl && (
        <Picture src={type.imageUrl} fallback={null} alt="" className={cx(banner.picture, styles.blurred)} />
      )}

      <div className={styles.text}>
        <div className={styles.head}>
          {type?.logoUrl && (
            <Picture src={type.logoUrl} fallback={null} alt={type.title} title={type.title} className={styles.logo} />
          )}
          <h1 className={styles.title}>{event.title}</h1>
        </div>
        <HeroRoster eventId={event.id} />
        <Permissions allowedRoles={LEADERSHIP_ROLES}>
          <Button
            size="m"
            className={styles.enter}
            startIcon={<IconArrow direction="right" />}
            onClick={() => navigate(buildPath(ROUTES.EVENT_DETAIL, { id: event.id }))}
          >
            {t('events.enter_event')}
          </Button>
        </Permissions>
      </div>

      <div className={styles.scene}>
        {type?.imageUrl && (
          <Picture src={type.imageUrl} fallback={null} alt="" className={cx(banner.picture, styles.cover)} />
        )}
        <Permissions allowedRoles={CLAN_LEADERSHIP_ROLES}>
          <EventActions size="m" editLabel={t('events.edit_event')} event={event} onEdit={onEdit} onDelete={onDelete} />
        </Permissions>
        <div className={cx(banner.timerBox, styles.timer)}>
          {state === 'live' ? (
            <p className={styles.live}>{t('events.hero.started_at', { time: event.time })}</p>
          ) : (
            <>
              <p className={banner.caption}>{t('events.event_starts_in')}</p>
              <CountdownTimer targetDate={startsAt} />
            </>
          )}
        </div>
      </div>
    </section>
  )
}
