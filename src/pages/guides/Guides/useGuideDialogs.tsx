/*
 * Keeps the state and requests behind the guide dialogs and hands the page a ready element plus
 * functions to open them. Opening stores a form object; submitting runs the create or update
 * request, after which both guide lists are invalidated. Deleting goes through its own
 * confirmation and refreshes the same lists. A newly created guide is reported through onCreated.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { guidesApi } from '@/api/guides'
import { invalidateKeys } from '@/api/invalidation'
import { readLatest } from '@/api/readLatest'
import type { GuideDetails } from '@/api/records/guide'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useOpening } from '@/hooks/useOpening'
import { latestOf } from '@/utils/records'
import { allGuidesQuery, guideQuery, savedGuidesQuery } from '../queries'
import { type GuideFormValues, toGuideDetails, toGuideFormValues } from './guideForm'
import { GuideFormModal } from './GuideFormModal'
import type { GuideListItem } from './guideList'

/**
 * A guide can appear in both lists, so a write has to make both stale.
 */
const LISTS = [allGuidesQuery.queryKey, savedGuidesQuery.queryKey]

interface GuideSave extends FormSave<GuideFormValues> {
  /** Absent for a new one. */
  guide: GuideListItem | undefined
}

/** The details form and the delete question, with the writes behind them. */
export function useGuideDialogs(guides: readonly GuideListItem[], onCreated: (id: number) => void) {
  const { t } = useTranslation()
  const queryClient = useQueryClient()
  // Three states in one value: undefined is closed, an object without a guide is the create form,
  // and an object with one is the edit form.
  const [form, setForm] = useState<{ guide?: GuideListItem }>()
  const save = useMutationWithToast({
    async mutationFn({ guide, values, over }: GuideSave) {
      if (!guide) return guidesApi.create({ body: toGuideDetails(values) })
      // The id addresses the request and is kept out of the details that go into readLatest as the
      // known state.
      const { id, ...known }: GuideDetails & { id: string } = guide
      const latest = await readLatest(known, guideQuery(id), (stored) => stored ?? undefined)
      // An edit sends the result of over applied to the record just read, not the plain form
      // values, so the update starts from the stored details rather than from what the list held
      // when the form opened.
      return guidesApi.update({ params: { id }, body: toGuideDetails(over(toGuideFormValues(latest))) })
    },
    invalidates: LISTS,
    failure: 'guides.toast.save_error',
  })

  const opening = useOpening(form)
  const guide = latestOf(guides, form?.guide)

  async function submit(changes: FormSave<GuideFormValues>) {
    // Has to be taken before the await, as it marks the opening that this submit belongs to.
    const isStillOpen = opening.remember()
    const saved = await save.mutateAsync({ ...changes, guide })
    // An edit stays on the list. A new guide is opened only if its form is still the open one;
    // someone who closed it while the request ran is not pulled to another page. A failed save
    // rejects above and never gets here.
    if (!guide && isStillOpen()) onCreated(saved.id)
  }

  const deletion = useConfirmAction({
    action: ({ id }: GuideListItem) => guidesApi.delete({ params: { id } }),
    refresh: () => invalidateKeys(queryClient, LISTS),
    successMessage: t('guides.toast.delete_success'),
    errorMessage: t('guides.toast.delete_error'),
  })

  // The confirmation is rendered even while nothing is chosen for deletion, hence the optional
  // target in its message.
  const dialogs = (
    <>
      <GuideFormModal open={form !== undefined} guide={guide} onClose={() => setForm(undefined)} onSubmit={submit} />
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
    // Wraps the argument in an object, so calling it with nothing still opens the form.
    openForm: (guide?: GuideListItem) => setForm({ guide }),
    askToDelete: deletion.request,
  }
}
