import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { guidesApi } from '@/api/guides'
import { invalidateKeys } from '@/api/invalidation'
import type { GuideDetailsRequest } from '@/api/records/guide'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { allGuidesQuery, savedGuidesQuery } from '../queries'
import { GuideFormModal } from './GuideFormModal'
import type { GuideListItem } from './guideList'

/** The details form and the delete question, with the writes behind them. */
export function useGuideDialogs(onCreated: (id: number) => void) {
  const { t } = useTranslation()
  const queryClient = useQueryClient()
  const [form, setForm] = useState<{ guide?: GuideListItem }>()
  const refreshLists = () => invalidateKeys(queryClient, [allGuidesQuery.queryKey, savedGuidesQuery.queryKey])

  const save = useMutationWithToast({
    mutationFn: ({ id, body }: { id?: string; body: GuideDetailsRequest }) =>
      id ? guidesApi.update({ params: { id }, body }) : guidesApi.create({ body }),
    onDone: (saved, { id }) => {
      refreshLists()
      setForm(undefined)
      if (!id) onCreated(saved.id)
    },
    failure: 'guides.toast.save_error',
  })

  const deletion = useConfirmAction({
    action: ({ id }: GuideListItem) => guidesApi.delete({ params: { id } }),
    onSuccess: refreshLists,
    successMessage: t('guides.toast.delete_success'),
    errorMessage: t('guides.toast.delete_error'),
  })

  const dialogs = (
    <>
      <GuideFormModal
        open={form !== undefined}
        guide={form?.guide}
        isLoading={save.isPending}
        onClose={() => setForm(undefined)}
        onSubmit={(body) => save.mutate({ id: form?.guide?.id, body })}
      />
      <ConfirmModal
        {...deletion.modalProps}
        variant="danger"
        title={t('guides.modal.delete_title')}
        message={t('guides.modal.delete_message', { title: deletion.target?.title })}
        confirmLabel={t('common.actions.delete')}
      />
    </>
  )

  return {
    dialogs,
    isFormOpen: form !== undefined,
    openForm: (guide?: GuideListItem) => setForm({ guide }),
    askToDelete: deletion.request,
  }
}
