/*
 * Shows one clan event with a card for each division tier, and the dialogs for changing its
 * divisions. The cards only report what the user wants: adding, editing and adding parties store a
 * change that opens the form modal, clearing goes to a confirmation first, and entry navigates to
 * the division's page. Closing the form drops the stored change.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { eventQuery } from '@/api/queries/events'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { Typography } from '@/components/Typography/Typography'
import { currentDate } from '@/utils/dates'
import { latestOf } from '@/utils/records'
import { buildPath, ROUTES } from '@/utils/routes'
import { DivisionCard } from '../divisions/DivisionCard'
import type { DivisionChange } from '../divisions/divisionForm'
import { DivisionFormModal } from '../divisions/DivisionFormModal'
import { EventDetailHeroSection } from '../divisions/EventDetailHeroSection'
import { useClearDivision } from '../divisions/queries'
import { divisionLabel, divisionOfTier, EVENT_DIVISION_TIERS } from '../divisionTiers'
import { eventStart } from '../eventTiming'
import styles from './EventDetail.module.css'

export function EventDetail() {
  const { t } = useTranslation()
  const navigate = useNavigate()
  const { id: eventId = '' } = useParams()
  const { data: event, isLoading } = useQuery({ ...eventQuery(eventId), enabled: eventId !== '' })

  // One state serves three tasks: "create" carries only a tier, "update" and "add_parties" carry a
  // division, and null means that no task is open. The division is the record as it was at the
  // click, so the render below passes it through latestOf with the event's current divisions
  // before the form gets it.
  const [change, setChange] = useState<DivisionChange | null>(null)
  // The cards get clearing.request and the dialog gets clearing.modalProps, so both work on the
  // same target. There may be no target, for which the message falls back to an empty title.
  const clearing = useClearDivision(eventId)

  if (isLoading) return <LoadingState page title={t('common.states.loading')} />
  if (!event) {
    const heading = (
      <Typography tag="h1" type="l-strong">
        {t('event_detail.not_found')}
      </Typography>
    )
    return <EmptyState icon={<IconCalendar />} title={heading} />
  }

  // The grid runs over the fixed list of tiers and not over event.divisions, so a tier without a
  // division still has a card from which to add one. hasStarted is worked out during render: an
  // event that starts exactly now counts as started, and an open page notices the start only when
  // it renders again.
  return (
    <Page>
      <EventDetailHeroSection
        title={event.title}
        date={event.date}
        time={event.time}
        backgroundImage={event.type?.imageUrl}
        breadcrumbs={[{ label: t('events.title'), href: ROUTES.EVENTS }, { label: event.title || '...' }]}
      />

      <Typography tag="h2" type="l-strong" className={styles.heading}>
        {t('event_detail.divisions')}
      </Typography>
      <div role="list" aria-label={t('event_detail.divisions')} className={styles.grid}>
        {EVENT_DIVISION_TIERS.map((tier) => (
          <DivisionCard
            key={tier}
            divisionType={tier}
            division={divisionOfTier(event, tier)}
            hasStarted={eventStart(event) <= currentDate()}
            onAdd={() => setChange({ kind: 'create', tier })}
            onEdit={(division) => setChange({ kind: 'update', division })}
            onAddParties={(division) => setChange({ kind: 'add_parties', division })}
            onClear={clearing.request}
            onEntry={(division) => navigate(buildPath(ROUTES.DIVISION, { eventId, divisionId: division.id }))}
          />
        ))}
      </div>

      <DivisionFormModal
        change={change?.division ? { ...change, division: latestOf(event.divisions, change.division) } : change}
        onClose={() => setChange(null)}
        event={event}
      />
      <ConfirmModal
        {...clearing.modalProps}
        title={t('event_detail.clear_parties_modal.title')}
        message={t('event_detail.clear_parties_modal.message', {
          title: clearing.target ? divisionLabel(clearing.target.division, t) : '',
        })}
        confirmLabel={t('event_detail.clear_parties_modal.confirm')}
        confirmLoadingLabel={t('event_detail.clear_parties_modal.clearing')}
      />
    </Page>
  )
}
