/*
 * Asks whether changes are to be allowed, requests a session for the chosen user and switches the
 * app over to it. The form submits to open, which awaits the session and passes it to
 * startViewingAs; that enters the session and loads the events page.
 */
import { useTranslation } from 'react-i18next'
import { adminApi } from '@/api/admin'
import { Alert } from '@/components/Alert/Alert'
import { BoundSwitch } from '@/components/form/BoundSwitch'
import { FormModal } from '@/components/form/FormModal'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import { useOpening } from '@/hooks/useOpening'
import type { Session } from '@/store/currentUser'
import { currentRoute, loadRoute } from '@/store/navigation'
import { enterViewAs } from '@/store/session'
import { ROUTES } from '@/utils/routes'
import type { UserModalProps } from './types'

interface ViewAsChoice {
  allowChanges: boolean
}

/**
 * Changes have to be switched on deliberately, and doing so brings up the warning that names the
 * user.
 */
const VIEW_ONLY: ViewAsChoice = { allowChanges: false }

export function ViewAsModal({ user, slug, onClose }: UserModalProps) {
  const { t } = useTranslation()
  const opening = useOpening(user?.id)
  const name = user?.nickname

  const request = useMutationWithToast({
    // The id goes into the path and the rest into the body: { userId: 7, allowChanges: true }
    // becomes the params slug and 7 and the body { allowChanges: true }.
    mutationFn: ({ userId, ...body }: ViewAsChoice & { userId: number }) =>
      adminApi.viewTenantUserAs({ params: { slug, userId }, body }),
    failure: 'admin.view_as.error',
  })

  function startViewingAs(session: Session) {
    // The route is read before loadRoute leaves it, so the page the admin started from is what
    // gets handed over.
    enterViewAs(session, currentRoute(), { slug })
    loadRoute(ROUTES.EVENTS)
    // This page lives on for a moment, already holding the other user's token, so the dialog stays busy. Should the
    // browser's Back bring the page to life again, it loads anew.
    return new Promise(() => {
      // persisted is true when the browser restores the page from its back/forward cache, with its
      // old memory intact.
      window.addEventListener('pageshow', ({ persisted }) => persisted && window.location.reload())
    })
  }

  async function open({ allowChanges }: ViewAsChoice) {
    if (!user) return
    const isStillOpen = opening.remember()
    // A failed request rejects here, so no session is entered.
    const session = await request.mutateAsync({ userId: user.id, allowChanges })
    // A session that arrives after the dialog was closed is dropped; the admin has backed out by
    // then.
    if (isStillOpen()) await startViewingAs(session)
  }

  return (
    <FormModal
      open={user !== null}
      onClose={onClose}
      title={t('admin.view_as.title', { name })}
      submitLabel={t('admin.view_as.enter')}
      initialValues={VIEW_ONLY}
      onSubmit={open}
    >
      {({ values }) => (
        <>
          <Typography tag="p" type="s-body" color="secondary">
            {t('admin.view_as.text')}
          </Typography>
          <BoundSwitch<ViewAsChoice> name="allowChanges" label={t('admin.view_as.allow_changes')} />
          {values.allowChanges && (
            <Alert compact color="warning">
              {t('admin.view_as.changes_warning', { name })}
            </Alert>
          )}
        </>
      )}
    </FormModal>
  )
}
