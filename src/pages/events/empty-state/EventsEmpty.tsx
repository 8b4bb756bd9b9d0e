/*
 * Fills the place of the event list when there is nothing to show, with the scribe beside a speech
 * bubble. The caller's filtered flag picks the text and the action: with filters on, the bubble
 * offers a reset through onResetFilters. Without them, the viewer's role decides between a link to
 * the schedule settings and plain advice with no button.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { IconSettings } from '@/components/icons/IconSettings'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { isClanLeadership } from '@/store/roles'
import { ROUTES } from '@/utils/routes'
import styles from './EventsEmpty.module.css'
import { SleepyScribe } from './SleepyScribe'

export function EventsEmpty({ filtered, onResetFilters }: { filtered: boolean; onResetFilters: () => void }) {
  const { t } = useTranslation()
  const navigate = useNavigate()
  // The function itself is handed to useState, so the role is read once on mount and a later
  // change shows after a remount.
  const [isLeadership] = useState(isClanLeadership)
  const advice = isLeadership ? 'events.empty.leader' : 'events.empty.member'

  return (
    <div role="status" aria-atomic={false} className={styles.empty}>
      <SleepyScribe />
      <div className={styles.bubble}>
        <Typography type="m-strong" tag="p">
          {t(filtered ? 'events.no_events' : 'events.empty.title')}
        </Typography>
        <Typography type="s-body" color="secondary" tag="p">
          {t(filtered ? 'events.empty.filtered' : advice)}
        </Typography>
        {filtered && (
          <TextButton size="m" onClick={onResetFilters}>
            {t('common.actions.reset')}
          </TextButton>
        )}
        {!filtered && isLeadership && (
          <TextButton size="m" startIcon={<IconSettings />} onClick={() => navigate(ROUTES.EVENTS_SETTINGS)}>
            {t('events.empty.setup_schedule')}
          </TextButton>
        )}
      </div>
    </div>
  )
}
