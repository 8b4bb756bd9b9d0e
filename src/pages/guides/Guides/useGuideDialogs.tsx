import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { guidesApi } from '@/api/guides'
import { invalidateKeys } from '@/api/invalidation'
import type { GuideDetailsRequest } from '@/api/records/guide'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import type { FormRead } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useOpening } from '@/hooks/useOpening'
import { latestOf } from '@/utils/records'
import { allGuidesQuery, savedGuidesQuery } from '../queries'
import { GuideFormModal } from './GuideFormModal'
import type { GuideListItem } from './guideList'

const LISTS = [allGuidesQuery.queryKey, savedGuidesQuery.queryKey]

/** The details form and the delete question, with the writes behind them. */
export function useGuideDialogs(guides: readonly GuideListItem[], read: FormRead, onCreated: (id: number) => void) {
  const { t } = useTranslation()
  const queryClient = useQueryClient()
  const [form, setForm] = useState<{ guide?: GuideListItem }>()
  const save = useMutationWithToast({
    mutationFn: ({ id, body }: { id?: string; body: GuideDetailsRequest }) =>
      id ? guidesApi.update({ params: { id }, body }) : guidesApi.create({ body }),
    invalidates: LISTS,
    failure: 'guides.toast.save_error',
  })

  const opening = useOpening(form)

  async function submit(body: GuideDetailsRequest) {
    const isStillOpen = opening.remember()
    const id = form?.guide?.id
    const saved = await save.mutateAsync({ id, body })
    if (!id && isStillOpen()) onCreated(saved.id)
  }

  const deletion = useConfirmAction({
    action: ({ id }: GuideListItem) => guidesApi.delete({ params: { id } }),
    refresh: () => invalidateKeys(queryClient, LISTS),
    successMessage: t('guides.toast.delete_success'),
    errorMessage: t('guides.toast.delete_error'),
  })

  const dialogs = (
    <>
      <GuideFormModal
        open={form !== undefined}
        guide={latestOf(guides, form?.guide)}
        reads={[read]}
        isLoading={save.isPending}
        onClose={() => setForm(undefined)}
        onSubmit={submit}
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
