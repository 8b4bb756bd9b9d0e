import { useState } from 'react'
import { inPartyDropSplittingApi } from '@/api/inPartyDropSplitting'
import type { InPartyReportEvent, PartyEvent, PartyEventInput } from '@/api/records/partySplit'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { SPLIT_EDIT_KEY } from '../../shared/splitEdits'
import { liveReportKeys } from '../queries'

export const toPartyEvent = ({ id, partyEventTypeId, date, time }: InPartyReportEvent): PartyEvent => ({
  id,
  partyEventTypeId: partyEventTypeId ?? 0,
  date,
  time: time ?? '',
})

/** The event dialog's state, and creating, changing and deleting the party's own events. */
export function usePartyEventHandlers() {
  const [dialog, setDialog] = useState<{ event?: PartyEvent }>()
  const change = { mutationKey: SPLIT_EDIT_KEY, invalidates: liveReportKeys }

  const creation = useMutationWithToast({
    ...change,
    mutationFn: (body: PartyEventInput) => inPartyDropSplittingApi.createEvent({ body }),
    success: 'in_party_drop_splitting.party_event.create_success',
    failure: 'in_party_drop_splitting.party_event.create_error',
  })
  const update = useMutationWithToast({
    ...change,
    mutationFn: ({ id, ...body }: PartyEvent) => inPartyDropSplittingApi.updateEvent({ params: { id }, body }),
    success: 'in_party_drop_splitting.party_event.update_success',
    failure: 'in_party_drop_splitting.party_event.update_error',
  })
  const { mutateAsync: deleteEvent } = useMutationWithToast({
    ...change,
    mutationFn: ({ id }: InPartyReportEvent) => inPartyDropSplittingApi.deleteEvent({ params: { id } }),
    success: 'in_party_drop_splitting.party_event.delete_success',
    failure: 'in_party_drop_splitting.party_event.delete_error',
    refusals: {},
  })
  const deletion = useConfirmAction({ action: (event: InPartyReportEvent) => deleteEvent(event) })

  return {
    isEventModalOpen: dialog !== undefined,
    selectedEventForEdit: dialog?.event,
    isSavingEvent: creation.isPending || update.isPending,
    deleteEventModalProps: deletion.modalProps,
    handleOpenAddEventModal: () => setDialog({}),
    handleEditPartyEvent: (event: InPartyReportEvent) => setDialog({ event: toPartyEvent(event) }),
    handleCloseEventModal: () => setDialog(undefined),
    handleCreatePartyEvent: (body: PartyEventInput) => creation.mutateAsync(body),
    handleUpdatePartyEvent: (id: number, body: PartyEventInput) => update.mutateAsync({ id, ...body }),
    handleDeletePartyEvent: deletion.request,
  }
}
