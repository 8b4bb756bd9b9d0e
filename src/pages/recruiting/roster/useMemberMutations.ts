/*
 * Gathers the changes that can be made to members and ties each to its toast and to the cached
 * queries it makes stale. Creating and updating are plain mutations for a form, while deleting and
 * the two-factor reset go through a confirmation. Bulk deletion runs deleteInTurn, reports the ids
 * that remain so the selection can follow, and then shows one summary.
 */
import { ErrorCode, MEMBER_DELETE_BLOCK_KEYS } from '@tarnwick/common'
import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import type { ErrorKeyTable } from '@/api/errors'
import { invalidateKeys, MEMBER_KEYS } from '@/api/invalidation'
import { clanUsersQuery } from '@/api/queries/clanUsers'
import { queryKeys } from '@/api/queryKeys'
import { readLatest } from '@/api/readLatest'
import type { NewUserInput, User } from '@/api/records/user'
import { usersApi } from '@/api/users'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useToast } from '@/components/Toast/useToast'
import { latestOf } from '@/utils/records'
import { bulkDeleteReport, type BulkDeleteResult, deleteInTurn } from './bulkDelete'
import { memberFormValues, type MemberFormValues } from './memberForm'

/**
 * Both codes lead to the same message.
 */
const MEMBER_CREATE_ERROR_KEYS = {
  [ErrorCode.USER_ALREADY_EXISTS]: 'members.modal.user_already_exists',
  [ErrorCode.LOGIN_ALREADY_TAKEN]: 'members.modal.user_already_exists',
} satisfies ErrorKeyTable

const TABLE = [queryKeys.membersTable.all]
/**
 * Edits and deletions refresh this wider set, parties included; creating a member and resetting
 * two-factor refresh only the table.
 */
const EVERYWHERE = [...MEMBER_KEYS, queryKeys.parties.all]

export function useCreateMember() {
  return useMutationWithToast({
    mutationFn: (body: NewUserInput) => usersApi.create({ body }),
    invalidates: TABLE,
    success: 'members.modal.create_success',
    failure: 'members.modal.create_error',
    refusals: MEMBER_CREATE_ERROR_KEYS,
  })
}

/**
 * Builds the request on the latest known record and not on the one the form was opened with, so
 * that fields changed elsewhere in the meantime can be taken into account.
 */
export function useUpdateMember() {
  return useMutationWithToast({
    async mutationFn({ member, over }: FormSave<MemberFormValues> & { member: User }) {
      // The table shows one page of what passes its filters, which the member may have left.
      const latest = await readLatest(member, clanUsersQuery, ({ data }) => latestOf(data, member))
      // The credentials are split off because memberFormValues fills them with blanks, which would
      // otherwise be sent along with the update.
      const { login, password, ...body } = over(memberFormValues(latest))
      return usersApi.update({ params: { id: member.id }, body })
    },
    invalidates: EVERYWHERE,
    success: 'members.modal.edit_success',
    failure: 'members.modal.edit_error',
  })
}

const deleteMember = ({ id }: { id: number }) => usersApi.delete({ params: { id } })

/** `onBulkDeleted` gets the ids of the members that are still there. */
export function useMemberMutations(onBulkDeleted: (remainingIds: number[]) => void) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()

  const refreshEverywhere = () => invalidateKeys(client, EVERYWHERE)

  const deleteOne = useConfirmAction<User>({
    action: deleteMember,
    refresh: refreshEverywhere,
    successMessage: t('members.modal.delete_success'),
    errorMessage: t('members.modal.delete_error'),
    errorCodes: MEMBER_DELETE_BLOCK_KEYS,
  })

  // Since deleteInTurn never rejects, partial failures arrive in onSuccess as well, and
  // bulkDeleteReport picks the kind of toast.
  const deleteMany = useConfirmAction<User[], BulkDeleteResult>({
    action: (members) => deleteInTurn(members, deleteMember),
    refresh: refreshEverywhere,
    onSuccess: (result, members): void => {
      // If A is deleted, B meets an expired session and C and D were not tried, this holds the ids
      // of B, C and D.
      const remaining = [...result.failed.map(({ member }) => member), ...result.notTried].map(({ id }) => id)
      // The check against members below is by identity, so a new array counts as a new question
      // even with the same people in it. Such a question is closed only if it shares a member with
      // the finished run; one about other members stays open.
      const asked = deleteMany.target
      // Others may have been ticked since, but a question asked again would name members who are gone.
      if (asked === members) onBulkDeleted(remaining)
      else if (asked?.some(({ id }) => members.some((member) => member.id === id))) deleteMany.close()
      const { type, message } = bulkDeleteReport(result, t)
      showToast(type, message)
    },
  })

  const resetTwoFactor = useConfirmAction<User>({
    action: ({ id }) => usersApi.resetTwoFactor({ params: { userId: id } }),
    refresh: () => invalidateKeys(client, TABLE),
    successMessage: ({ nickname }) => t('two_factor.reset.success', { name: nickname }),
    onError: () => showToast('danger', t('two_factor.reset.error')),
  })

  return { deleteOne, deleteMany, resetTwoFactor }
}
