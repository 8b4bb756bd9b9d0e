/*
 * Shows how one party did in one event, and lets clan leadership open the activity's edit form
 * from there. The event, party and score come in as props and fill the title, figures and points
 * at once. The full activity is fetched by the score's id and then adds the members and the edit
 * form. That form stands beside the side modal with an open flag of its own.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { activityQuery } from '@/api/queries/activities'
import type { PartyActivity } from '@/api/records/activity'
import type { ClanDropReportEvent, ClanEventScore, DropSplitReportRow } from '@/api/records/dropSplit'
import { Avatar } from '@/components/Avatar/Avatar'
import { Button } from '@/components/Button/Button'
import { IconEdit } from '@/components/icons/IconEdit'
import { SideModal } from '@/components/SideModal/SideModal'
import { Spinner } from '@/components/Spinner/Spinner'
import { Typography } from '@/components/Typography/Typography'
import { ActivityFormModal } from '@/pages/events/activity/ActivityFormModal'
import { PartySetupCard } from '@/pages/events/activity/PartySetupCard'
import { ScreenshotViewer } from '@/pages/events/activity/ScreenshotViewer'
import { StatsPanel } from '@/pages/events/activity/StatsPanel'
import { isClanLeadership } from '@/store/roles'
import { DATE_FORMATS, formatDate, toDay } from '@/utils/dates'
import { firstLetters } from '@/utils/text'
import { eventPoints } from '../report/figures'
import styles from './eventDetails.module.css'
import { EventPoints } from './EventPoints'
import { MemberStatsTable } from './MemberStatsTable'

/**
 * The three parts belong together: the score is that party's result in that event, and its id
 * doubles as the id of the activity to fetch.
 */
export interface EventDetailsTarget {
  event: ClanDropReportEvent
  party: DropSplitReportRow
  eventScore: ClanEventScore
}

/**
 * The target is partial so that the modal can stay mounted with nothing chosen. It opens only when
 * `open` is set and all three parts are there.
 */
interface EventDetailsModalProps extends Partial<EventDetailsTarget> {
  open: boolean
  onClose: () => void
}

/**
 * One row of member figures is enough to show the table; an empty list falls through to the party
 * setup just as a missing one does. The setup gets only the main members in its list, with
 * borrowed and lent ones handed over separately.
 */
function Members({ activity }: { activity: PartyActivity }) {
  const { memberActivities, partyMembers, lentMembers } = activity
  const borrowedMembers = activity.borrowedMembers ?? []
  if (memberActivities?.length) return <MemberStatsTable rows={memberActivities} borrowedMembers={borrowedMembers} />
  return (
    <PartySetupCard
      partyTitle={activity.partyTitle}
      partyTypeIcon={activity.partyTypeIcon}
      partyTypeTitle={activity.partyTypeTitle}
      members={(partyMembers ?? []).filter(({ isMain }) => isMain)}
      borrowedMembers={borrowedMembers}
      lentMembers={lentMembers ?? []}
    />
  )
}

export function EventDetailsModal({ open, onClose, event, party, eventScore }: EventDetailsModalProps) {
  const { t } = useTranslation()
  // Passed uncalled, as a lazy initializer, so the role is read once on mount and the answer stays
  // the same while the component lives.
  const [isLeadership] = useState(isClanLeadership)
  const [isFormOpen, setFormOpen] = useState(false)
  // 0 stands for having no activity. The query is disabled for it, so no request goes out before a
  // score is chosen.
  const activityId = eventScore?.id ?? 0
  const { data: activity, isLoading } = useQuery({
    ...activityQuery(activityId),
    enabled: open && activityId !== 0,
  })

  // Stays undefined until both event and party are given, and the modal's `open` below relies on
  // that. `||` lets an empty logo address fall back to the event's image too.
  const title = event && party && (
    <span className={styles.title}>
      <Avatar
        src={event.logoUrl || event.imageUrl}
        text={firstLetters(event.type)}
        size="m"
        shape="square"
        aria-hidden
      />
      <span className={styles.titleText}>
        <Typography type="l-strong" truncate>
          {event.type}
        </Typography>
        <Typography type="s-body" color="tertiary" truncate>
          {party.partyInfo.title} · {formatDate(toDay(event.date), DATE_FORMATS.DATE_TIME)}
        </Typography>
      </span>
    </span>
  )

  // While the activity loads, the edit button is disabled because isEditable isn't known yet. The
  // locked note waits for the loaded activity, so it doesn't flash up for one that turns out to be
  // editable.
  const footer = (
    <>
      {activity && !activity.isEditable && (
        <Typography type="xs-body" color="tertiary" className={styles.locked}>
          {t('drop_splitting.event_details.locked')}
        </Typography>
      )}
      <Button startIcon={<IconEdit />} disabled={!activity?.isEditable} onClick={() => setFormOpen(true)}>
        {t('common.actions.edit')}
      </Button>
    </>
  )

  // The score's figures don't wait for the query; the spinner only holds the place of the members.
  // The screenshot of the loaded activity wins over the score's own. Keying the form by activity
  // id remounts it for another activity, so its state isn't carried from one to the next.
  return (
    <>
      <SideModal
        open={open && Boolean(title && eventScore)}
        onClose={onClose}
        size="xl"
        title={title}
        footer={isLeadership ? footer : undefined}
      >
        {eventScore && (
          <div className={styles.body}>
            <ScreenshotViewer screenshot={activity?.screenshot || eventScore.screenshot} />
            <StatsPanel
              horizontal
              people={eventScore.people}
              kills={eventScore.kills}
              deaths={eventScore.deaths}
              pvpDamage={eventScore.pvpDamage}
              score={eventPoints(eventScore)}
            />
            <EventPoints score={eventScore} />
            {isLoading && <Spinner className={styles.spinner} />}
            {activity && <Members activity={activity} />}
          </div>
        )}
      </SideModal>
      {isLeadership && activity && (
        <ActivityFormModal
          key={activity.id}
          mode="cl"
          activity={activity}
          open={isFormOpen}
          onClose={() => setFormOpen(false)}
        />
      )}
    </>
  )
}
