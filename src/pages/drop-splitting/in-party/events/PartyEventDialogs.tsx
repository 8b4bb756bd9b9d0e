import { useTranslation } from 'react-i18next'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { PartyEventSideModal } from './PartyEventSideModal'
import type { usePartyEventHandlers } from './usePartyEventHandlers'

export function PartyEventDialogs({ handlers }: { handlers: ReturnType<typeof usePartyEventHandlers> }) {
  const { t } = useTranslation()
  return (
    <>
      <PartyEventSideModal
        open={handlers.isEventModalOpen}
        onClose={handlers.handleCloseEventModal}
        onCreate={handlers.handleCreatePartyEvent}
        onUpdate={handlers.handleUpdatePartyEvent}
        event={handlers.selectedEventForEdit}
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
