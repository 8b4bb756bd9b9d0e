import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { adminApi } from '@/api/admin'
import { Alert } from '@/components/Alert/Alert'
import { Switch } from '@/components/Switch/Switch'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import type { Session } from '@/store/currentUser'
import { currentRoute, loadRoute } from '@/store/navigation'
import { enterViewAs } from '@/store/session'
import { ROUTES } from '@/utils/routes'
import { useChoiceFor } from './useChoiceFor'
import { UserDialog, type UserModalProps } from './UserDialog'

export function ViewAsModal({ user, slug, onClose }: UserModalProps) {
  const { t } = useTranslation()
  const [allowChanges, setAllowChanges] = useChoiceFor(user, false)
  // After a success this page lives on for a moment, already holding the other user's token.
  const [isLeaving, setLeaving] = useState(false)
  const name = user?.nickname

  function startViewingAs(session: Session) {
    setLeaving(true)
    enterViewAs(session, currentRoute(), { slug })
    loadRoute(ROUTES.EVENTS)
  }

  const open = useMutationWithToast({
    mutationFn: (userId: number) => adminApi.viewTenantUserAs({ params: { slug, userId }, body: { allowChanges } }),
    failure: 'admin.view_as.error',
  })

  return (
    <UserDialog
      user={user}
      onClose={onClose}
      title={t('admin.view_as.title', { name })}
      text={t('admin.view_as.text')}
      submitLabel={t('admin.view_as.enter')}
      isBusy={open.isPending || isLeaving}
      onSubmit={({ id }) => open.mutateAsync(id)}
      onDone={startViewingAs}
    >
      <Switch label={t('admin.view_as.allow_changes')} checked={allowChanges} onChange={setAllowChanges} />
      {allowChanges && (
        <Alert compact color="warning">
          {t('admin.view_as.changes_warning', { name })}
        </Alert>
      )}
    </UserDialog>
  )
}
