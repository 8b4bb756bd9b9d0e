/*
 * Places the party event editor and the delete confirmation side by side, both driven by the state
 * that usePartyEventHandlers returns. The handlers say which event was selected, and the report's
 * events supply the record to edit.
 */
import { useTranslation } from 'react-i18next'
import type { DropSplitFilterValue } from '@/api/records/dropSplit'
import type { InPartyReportEvent } from '@/api/records/partySplit'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { latestOf } from '@/utils/records'
import { PartyEventSideModal } from './PartyEventSideModal'
import type { usePartyEventHandlers } from './usePartyEventHandlers'

interface PartyEventDialogsProps {
  handlers: ReturnType<typeof usePartyEventHandlers>
  filters: DropSplitFilterValue
  events: readonly InPartyReportEvent[]
}

export function PartyEventDialogs({ handlers, filters, events }: PartyEventDialogsProps) {
  const { t } = useTranslation()
  // Clan and party events can share an id, which is why findEvent compares the event type as well.
  // Leaving clan events out keeps one with the same id from being a candidate for the edited
  // event.
  const partyEvents = events.filter(({ eventType }) => eventType === 'party')
  return (
    <>
      <PartyEventSideModal
        open={handlers.isEventModalOpen}
        onClose={handlers.handleCloseEventModal}
        filters={filters}
        event={latestOf(partyEvents, handlers.selectedEventForEdit)}
      />
      <ConfirmModal
        {...handlers.deleteEventModalProps}
        variant="danger"
        title={t('in_party_drop_splitting.party_event.delete_title')}
        message={t('in_party_drop_splitting.party_event.delete_message')}
        confirmLabel={t('common.actions.delete')}
        confirmLoadingLabel={t('in_party_drop_splitting.party_event.deleting')}
      />
    </>
  )
}
