/*
 * Connects a skill list to the form that creates or edits its skills and to their deletion. The
 * hook reads the list through the given query, remembers which skill the form was opened for, and
 * hands out `formProps` and `removal` for the page to use. A save goes from the form's `onSubmit`
 * to the mutation, which creates or updates; a deletion also takes the skill out of the cached
 * list.
 */
import { type QueryKey, useQuery, useQueryClient, type UseQueryOptions } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { applyAnswer } from '@/api/invalidation'
import type { DataList } from '@/api/paging'
import { readLatest } from '@/api/readLatest'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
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
  /** Takes what makes the body: of a new skill, or from the stored one as it is by then. */
  onSubmit: (toBody: (latest?: Skill) => Input) => Promise<unknown>
}

/** Creating, editing and deleting in one of the three skill lists. */
export function useSkillEditor<Skill extends { id: number }, Input, Key extends QueryKey>(
  api: SkillResource<Input>,
  query: UseQueryOptions<DataList<Skill>, Error, DataList<Skill>, Key>,
  toasts: 'skills.toast' | 'my_party.skills.toast',
) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const list = useQuery(query)
  const { queryKey } = query
  const [form, setForm] = useState<{ open: boolean; skill?: Skill }>({ open: false })
  // Keeps `skill` while closing, so a form still on the screen does not turn into the one for a
  // new skill.
  const close = () => setForm((current) => ({ ...current, open: false }))

  const save = useMutationWithToast({
    async mutationFn({ skill, toBody }: { skill: Skill | undefined; toBody: (latest?: Skill) => Input }) {
      if (!skill) return api.create({ body: toBody() })
      // The update's body is built from what this read gives, not from the copy the form was
      // opened with, so fields the form does not edit need not go back to old values. If the read
      // rejects, no update is sent.
      const latest = await readLatest(skill, query, ({ data }) => latestOf(data, skill))
      return api.update({ params: { id: skill.id }, body: toBody(latest) })
    },
    invalidates: [queryKey],
    success: ({ skill }) => `${toasts}.${skill ? 'updated' : 'created'}`,
    failure: `${toasts}.save_error`,
  })

  const removal = useConfirmAction({
    async action({ id }: Skill) {
      await api.delete({ params: { id } })
      // Filters by id: deleting 7 from 4, 7 and 9 leaves 4 and 9. Without a cached list the
      // updater returns undefined.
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

  const skill = latestOf(list.data?.data, form.skill)
  const formProps: SkillFormProps<Skill, Input> = {
    open: form.open,
    skill,
    onClose: close,
    onSubmit: (toBody) => save.mutateAsync({ skill, toBody }),
  }

  return {
    list,
    // Leaving `skill` out drops the one from the last edit; with it, the save would update that
    // skill.
    openCreate: () => setForm({ open: true }),
    openEdit: (skill: Skill) => setForm({ open: true, skill }),
    formProps,
    removal,
  }
}
