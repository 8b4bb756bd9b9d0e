import { useQueryClient, type QueryKey, type UseQueryResult } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { applyAnswer } from '@/api/invalidation'
import type { DataList } from '@/api/paging'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import type { FormRead } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { latestOf } from '@/utils/records'

interface SkillResource<Input> {
  create: (request: { body: Input }) => Promise<unknown>
  update: (request: { params: { id: number }; body: Input }) => Promise<unknown>
  delete: (request: { params: { id: number } }) => Promise<unknown>
}

export interface SkillFormProps<Skill, Input> {
  open: boolean
  onClose: () => void
  /** Absent for a new skill. */
  skill: Skill | undefined
  reads: readonly FormRead[]
  onSubmit: (body: Input) => Promise<unknown>
  isLoading: boolean
}

/** Creating, editing and deleting in one of the three skill lists. */
export function useSkillEditor<Skill extends { id: number }, Input>(
  api: SkillResource<Input>,
  queryKey: QueryKey,
  list: UseQueryResult<DataList<Skill>>,
  toasts: 'skills.toast' | 'my_party.skills.toast',
) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const [form, setForm] = useState<{ open: boolean; skill?: Skill }>({ open: false })
  const close = () => setForm((current) => ({ ...current, open: false }))

  const save = useMutationWithToast({
    mutationFn: ({ id, body }: { id: number | undefined; body: Input }) =>
      id === undefined ? api.create({ body }) : api.update({ params: { id }, body }),
    invalidates: [queryKey],
    success: ({ id }) => `${toasts}.${id === undefined ? 'created' : 'updated'}`,
    failure: `${toasts}.save_error`,
  })

  const removal = useConfirmAction({
    async action({ id }: Skill) {
      await api.delete({ params: { id } })
      await applyAnswer(
        client,
        queryKey,
        (old?: DataList<Skill>) => old && { ...old, data: old.data.filter((skill) => skill.id !== id) },
      )
    },
    refresh: () => client.invalidateQueries({ queryKey }),
    successMessage: t(`${toasts}.deleted`),
    errorMessage: t(`${toasts}.delete_error`),
  })

  const formProps: SkillFormProps<Skill, Input> = {
    open: form.open,
    skill: latestOf(list.data?.data, form.skill),
    reads: [list],
    onClose: close,
    onSubmit: (body) => save.mutateAsync({ id: form.skill?.id, body }),
    isLoading: save.isPending,
  }

  return {
    openCreate: () => setForm({ open: true }),
    openEdit: (skill: Skill) => setForm({ open: true, skill }),
    formProps,
    removal,
  }
}
