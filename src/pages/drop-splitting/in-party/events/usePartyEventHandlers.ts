import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { inPartyDropSplittingApi } from '@/api/inPartyDropSplitting'
import { invalidateKeys } from '@/api/invalidation'
import type { InPartyReportEvent, PartyEvent, PartyEventInput } from '@/api/records/partySplit'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { liveReportKeys } from '../queries'

/** The event dialog's state, and creating, changing and deleting the party's own events. */
export function usePartyEventHandlers() {
  const { t } = useTranslation()
  const client = useQueryClient()
  const [dialog, setDialog] = useState<{ event?: PartyEvent }>()
  const close = () => setDialog(undefined)

  const creation = useMutationWithToast({
    mutationFn: (body: PartyEventInput) => inPartyDropSplittingApi.createEvent({ body }),
    invalidates: liveReportKeys,
    onDone: close,
    success: 'in_party_drop_splitting.party_event.create_success',
    failure: 'in_party_drop_splitting.party_event.create_error',
  })
  const update = useMutationWithToast({
    mutationFn: ({ id, ...body }: PartyEvent) => inPartyDropSplittingApi.updateEvent({ params: { id }, body }),
    invalidates: liveReportKeys,
    onDone: close,
    success: 'in_party_drop_splitting.party_event.update_success',
    failure: 'in_party_drop_splitting.party_event.update_error',
  })
  const deletion = useConfirmAction({
    action: ({ id }: InPartyReportEvent) => inPartyDropSplittingApi.deleteEvent({ params: { id } }),
    onSuccess: () => invalidateKeys(client, liveReportKeys()),
    successMessage: t('in_party_drop_splitting.party_event.delete_success'),
    errorMessage: t('in_party_drop_splitting.party_event.delete_error'),
  })

  return {
    isEventModalOpen: dialog !== undefined,
    selectedEventForEdit: dialog?.event,
    isSavingEvent: creation.isPending || update.isPending,
    deleteEventModalProps: deletion.modalProps,
    handleOpenAddEventModal: () => setDialog({}),
    handleEditPartyEvent: ({ id, partyEventTypeId, date, time }: InPartyReportEvent) =>
      setDialog({ event: { id, partyEventTypeId: partyEventTypeId ?? 0, date, time: time ?? '' } }),
    handleCloseEventModal: close,
    handleCreatePartyEvent: (body: PartyEventInput) => creation.mutate(body),
    handleUpdatePartyEvent: (id: number, body: PartyEventInput) => update.mutate({ id, ...body }),
    handleDeletePartyEvent: deletion.request,
  }
}
