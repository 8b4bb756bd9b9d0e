/*
 * Keeps which party event dialog is open and for what, and runs the deletion behind a
 * confirmation. The table's actions call the returned handlers, and PartyEventDialogs reads the
 * resulting state.
 */
import { useState } from 'react'
import { inPartyDropSplittingApi } from '@/api/inPartyDropSplitting'
import type { InPartyReportEvent } from '@/api/records/partySplit'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { SPLIT_EDIT_KEY } from '../../shared/splitEdits'
import { liveReportKeys } from '../queries'

/** The event dialog's state, and deleting the party's own events. */
export function usePartyEventHandlers() {
  // One value covers three states: undefined is closed, an empty object is open for a new event,
  // and an object with an event is open for editing it. Openness is therefore tested on the object
  // itself, not on its event.
  const [dialog, setDialog] = useState<{ event?: InPartyReportEvent }>()

  const { mutateAsync: deleteEvent } = useMutationWithToast({
    mutationKey: SPLIT_EDIT_KEY,
    // Takes the whole event, as the confirmation passes it on, but sends only its id.
    mutationFn: ({ id }: InPartyReportEvent) => inPartyDropSplittingApi.deleteEvent({ params: { id } }),
    invalidates: liveReportKeys,
    success: 'in_party_drop_splitting.party_event.delete_success',
    failure: 'in_party_drop_splitting.party_event.delete_error',
    refusals: {},
  })
  const deletion = useConfirmAction({ action: (event: InPartyReportEvent) => deleteEvent(event) })

  return {
    isEventModalOpen: dialog !== undefined,
    selectedEventForEdit: dialog?.event,
    deleteEventModalProps: deletion.modalProps,
    handleOpenAddEventModal: () => setDialog({}),
    handleEditPartyEvent: (event: InPartyReportEvent) => setDialog({ event }),
    handleCloseEventModal: () => setDialog(undefined),
    handleDeletePartyEvent: deletion.request,
  }
}
