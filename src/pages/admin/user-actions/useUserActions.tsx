/*
 * Keeps track of which user each of four dialogs is about, and returns the handlers that open them
 * together with the dialogs themselves. A handler takes a user and makes it the target: those for
 * the role change and for viewing as are state here, while useConfirmAction holds those for the
 * reset and the deletion. The caller must render the returned dialogs, or the handlers have
 * nothing to show.
 */
import { useQueryClient } from '@tanstack/react-query'
import { MEMBER_DELETE_BLOCK_KEYS } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { adminApi } from '@/api/admin'
import { queryKeys } from '@/api/queryKeys'
import type { TenantUser } from '@/api/records/tenant'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { useConfirmAction } from '@/components/ConfirmModal/useConfirmAction'
import { useToast } from '@/components/Toast/useToast'
import { latestOf } from '@/utils/records'
import type { PersonHandlers } from '../roster/PersonCard'
import { ChangeRoleModal } from './ChangeRoleModal'
import { ViewAsModal } from './ViewAsModal'

/** What a person's card can start, and the dialogs that carry it out. */
export function useUserActions(slug: string, users: readonly TenantUser[] | undefined) {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()
  // On render this goes through latestOf with the current users, whereas viewAsTarget is passed on
  // just as it was picked.
  const [roleTarget, setRoleTarget] = useState<TenantUser | null>(null)
  const [viewAsTarget, setViewAsTarget] = useState<TenantUser | null>(null)
  // Marks this tenant's user list as stale, which refetches it where it is in use. The promise is
  // returned so that a caller can wait for that.
  const refreshUsers = () => client.invalidateQueries({ queryKey: queryKeys.adminTenantUsers(slug) })

  const reset = useConfirmAction({
    action: ({ id }: TenantUser) => adminApi.resetTenantUserTwoFactor({ params: { slug, userId: id } }),
    refresh: refreshUsers,
    successMessage: ({ nickname }) => t('two_factor.reset.success', { name: nickname }),
    onError: () => showToast('danger', t('two_factor.reset.error')),
  })

  const remove = useConfirmAction({
    action: ({ id }: TenantUser) => adminApi.deleteTenantUser({ params: { slug, userId: id } }),
    refresh: refreshUsers,
    // The name comes from the record the action was given, so it is still at hand once the user
    // has gone from the list.
    successMessage: ({ nickname }) => t('admin.users.delete.success', { name: nickname }),
    errorMessage: t('admin.users.delete.error'),
    errorCodes: MEMBER_DELETE_BLOCK_KEYS,
  })

  const handlers: PersonHandlers = {
    onViewAs: setViewAsTarget,
    onChangeRole: setRoleTarget,
    onResetTwoFactor: reset.request,
    onDelete: remove.request,
  }

  // All four stay mounted. A null target closes the first two, and the confirm titles read
  // target?.nickname because there may be no target while they render.
  const dialogs = (
    <>
      <ChangeRoleModal
        user={roleTarget && latestOf(users, roleTarget)}
        slug={slug}
        onClose={() => setRoleTarget(null)}
      />
      <ViewAsModal user={viewAsTarget} slug={slug} onClose={() => setViewAsTarget(null)} />
      <ConfirmModal
        {...reset.modalProps}
        variant="danger"
        title={t('two_factor.reset.title', { name: reset.target?.nickname })}
        message={t('two_factor.reset.text')}
        confirmLabel={t('two_factor.reset.confirm')}
      />
      <ConfirmModal
        {...remove.modalProps}
        variant="danger"
        title={t('admin.users.delete.title', { name: remove.target?.nickname })}
        message={t('admin.users.delete.text')}
        confirmLabel={t('common.actions.delete')}
        confirmLoadingLabel={t('common.actions.deleting')}
      />
    </>
  )

  return { handlers, dialogs }
}
