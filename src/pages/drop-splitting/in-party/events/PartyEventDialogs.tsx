import { useTranslation } from 'react-i18next'
import type { InPartyReportEvent } from '@/api/records/partySplit'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import type { FormRead } from '@/components/form/types'
import { latestOf } from '@/utils/records'
import { PartyEventSideModal } from './PartyEventSideModal'
import { toPartyEvent, type usePartyEventHandlers } from './usePartyEventHandlers'

interface PartyEventDialogsProps {
  handlers: ReturnType<typeof usePartyEventHandlers>
  events: readonly InPartyReportEvent[]
  reads: readonly FormRead[]
}

export function PartyEventDialogs({ handlers, events, reads }: PartyEventDialogsProps) {
  const { t } = useTranslation()
  const partyEvents = events.filter(({ eventType }) => eventType === 'party').map(toPartyEvent)
  return (
    <>
      <PartyEventSideModal
        open={handlers.isEventModalOpen}
        onClose={handlers.handleCloseEventModal}
        onCreate={handlers.handleCreatePartyEvent}
        onUpdate={handlers.handleUpdatePartyEvent}
        event={latestOf(partyEvents, handlers.selectedEventForEdit)}
        reads={reads}
        isLoading={handlers.isSavingEvent}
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
