/*
 * Shows one event as a list item with a banner, a title and its date and time. Two role lists are
 * at work: LEADERSHIP_ROLES governs opening the detail page, and CLAN_LEADERSHIP_ROLES governs the
 * edit and delete buttons. Opening works from the card's surface and from its own button, and both
 * end in the same navigation. Editing and deleting are passed up to the parent with the event.
 */
import { CLAN_LEADERSHIP_ROLES, LEADERSHIP_ROLES } from '@tarnwick/common'
import { type MouseEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { Card } from '@/components/Card/Card'
import { IconArrow } from '@/components/icons/IconArrow'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { IconClock } from '@/components/icons/IconClock'
import { Permissions } from '@/components/Permissions/Permissions'
import { Picture } from '@/components/Picture/Picture'
import { TextButton } from '@/components/TextButton/TextButton'
import { getStoredUser } from '@/store/session'
import { cx } from '@/utils/cx'
import { buildPath, ROUTES } from '@/utils/routes'
import banner from '../banner.module.css'
import { getEventTiming } from '../eventTiming'
import { EventActions, type ManagedEventProps } from './EventActions'
import styles from './EventCard.module.css'

export function EventCard({ event, onEdit, onDelete }: ManagedEventProps) {
  const { t, i18n } = useTranslation()
  const navigate = useNavigate()
  // Read once on mount. Without a stored user the role is undefined and matches nothing, so the
  // card gets neither the click handler nor the interactive look.
  const [canOpen] = useState(() => LEADERSHIP_ROLES.some((role) => role === getStoredUser()?.role))
  // The page's clock draws it anew every minute, so "Tomorrow" turns into "Today".
  const { state, stateLabel, dateLabel } = getEventTiming(event, t, i18n.language)
  // An event may come without a type. The banner then drops the picture and the badge but keeps
  // the state label.
  const { type } = event

  // Shared by the card and the button in the footer, so both lead to the same address.
  const open = () => navigate(buildPath(ROUTES.EVENT_DETAIL, { id: event.id }))

  // Clicks on the buttons bubble up to the card. Without this check, Edit or Delete would also
  // leave the page, and the open button would navigate twice. Using closest matters because the
  // target is often the icon inside a button rather than the button itself.
  function openUnlessButton({ target }: MouseEvent) {
    if (target instanceof Element && !target.closest('button')) void open()
  }

  return (
    <Card
      role="listitem"
      elevated={false}
      interactive={canOpen}
      data-state={state}
      className={cx(styles.card, canOpen && styles.openable)}
      onClick={canOpen ? openUnlessButton : undefined}
    >
      <div className={cx(banner.shaded, styles.banner)}>
        {type?.imageUrl && (
          <Picture
            src={type.imageUrl}
            fallback={null}
            alt=""
            loading="lazy"
            className={cx(banner.picture, styles.picture)}
          />
        )}
        <div className={styles.top}>
          {type && (
            <span className={cx(banner.glass, styles.type)}>
              {type.logoUrl && <Picture src={type.logoUrl} fallback={null} alt="" />}
              <span>{type.title}</span>
            </span>
          )}
          <Permissions allowedRoles={CLAN_LEADERSHIP_ROLES}>
            <EventActions
              size="s"
              editLabel={t('common.actions.edit')}
              className={styles.actions}
              event={event}
              onEdit={onEdit}
              onDelete={onDelete}
            />
          </Permissions>
        </div>
        <span className={cx(banner.glass, styles.state)}>{stateLabel}</span>
      </div>

      <h2 className={styles.title}>{event.title}</h2>

      <div className={styles.footer}>
        <span className={styles.fact}>
          <IconCalendar size={14} aria-hidden />
          {dateLabel}
        </span>
        <span className={styles.fact}>
          <IconClock size={14} aria-hidden />
          {event.time}
        </span>
        <Permissions allowedRoles={LEADERSHIP_ROLES}>
          <TextButton size="s" className={styles.open} endIcon={<IconArrow direction="right" />} onClick={open}>
            {t('events.open_event')}
          </TextButton>
        </Permissions>
      </div>
    </Card>
  )
}
