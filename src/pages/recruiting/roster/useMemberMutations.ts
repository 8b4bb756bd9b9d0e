import { ErrorCode, MEMBER_DELETE_BLOCK_KEYS } from '@tarnwick/common'
import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import type { ErrorKeyTable } from '@/api/errors'
import { invalidateKeys, invalidateMemberQueries } from '@/api/invalidation'
import { queryKeys } from '@/api/queryKeys'
import type { NewUserInput, User, UserInput } from '@/api/records/user'
import { usersApi } from '@/api/users'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useToast } from '@/components/Toast/useToast'
import { bulkDeleteReport, type BulkDeleteResult, deleteInTurn } from './bulkDelete'

const MEMBER_CREATE_ERROR_KEYS = {
  [ErrorCode.USER_ALREADY_EXISTS]: 'members.modal.user_already_exists',
  [ErrorCode.LOGIN_ALREADY_TAKEN]: 'members.modal.user_already_exists',
} satisfies ErrorKeyTable

const deleteMember = ({ id }: { id: number }) => usersApi.delete({ params: { id } })

/** `onBulkDeleted` gets the ids of the members that are still there. */
export function useMemberMutations(onBulkDeleted: (remainingIds: number[]) => void) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()

  const refreshTable = () => invalidateKeys(client, [queryKeys.membersTable.all])
  function refreshEverywhere() {
    invalidateMemberQueries(client)
    invalidateKeys(client, [queryKeys.parties.all])
  }

  const create = useMutationWithToast({
    mutationFn: (body: NewUserInput) => usersApi.create({ body }),
    onDone: refreshTable,
    success: 'members.modal.create_success',
    failure: 'members.modal.create_error',
    refusals: MEMBER_CREATE_ERROR_KEYS,
  })

  const update = useMutationWithToast({
    mutationFn: ({ id, body }: { id: number; body: UserInput }) => usersApi.update({ params: { id }, body }),
    onDone: refreshEverywhere,
    success: 'members.modal.edit_success',
    failure: 'members.modal.edit_error',
  })

  const deleteOne = useConfirmAction<User>({
    action: deleteMember,
    onSuccess: refreshEverywhere,
    successMessage: t('members.modal.delete_success'),
    errorMessage: t('members.modal.delete_error'),
    errorCodes: MEMBER_DELETE_BLOCK_KEYS,
  })

  const deleteMany = useConfirmAction<User[], BulkDeleteResult>({
    action: (members) => deleteInTurn(members, deleteMember),
    onSuccess: (result): void => {
      refreshEverywhere()
      // Closed and opened again during the run, the question would name members who are gone.
      deleteMany.close()
      onBulkDeleted([...result.failed.map(({ member }) => member), ...result.notTried].map(({ id }) => id))
      const { type, message } = bulkDeleteReport(result, t)
      showToast(type, message)
    },
  })

  const resetTwoFactor = useConfirmAction<User>({
    action: ({ id }) => usersApi.resetTwoFactor({ params: { userId: id } }),
    onSuccess: refreshTable,
    successMessage: ({ nickname }) => t('two_factor.reset.success', { name: nickname }),
    onError: () => showToast('danger', t('two_factor.reset.error')),
  })

  return { create, update, deleteOne, deleteMany, resetTwoFactor }
}
