/*
 * Shows whether two-factor is on and offers the matching actions: setup when it is off, disabling
 * or new recovery codes when it is on. One state value selects the dialog, and successful changes
 * invalidate the query, so the buttons and the count of remaining codes follow the server. Until
 * the state has loaded, the setup button is shown but disabled.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { CodeConfirmModal } from './CodeConfirmModal'
import { RecoveryCodes } from './RecoveryCodes'
import { SetupModal } from './SetupModal'
import { useTwoFactorState, useTwoFactorToasts, type TwoFactorSource } from './twoFactorQueries'
import styles from './TwoFactor.module.css'

export function TwoFactorSettings({ api, queryKey }: TwoFactorSource) {
  const { t } = useTranslation()
  const queryClient = useQueryClient()
  const { showSuccess, showFailure } = useTwoFactorToasts()
  const state = useTwoFactorState({ api, queryKey })
  // Undefined means that no dialog has been asked for. The setup dialog can still keep itself open
  // while it has codes to show.
  const [dialog, setDialog] = useState<'setup' | 'disable' | 'regenerate'>()

  // Also passed to the setup dialog, which calls it as soon as two-factor is on, while the
  // recovery codes are still being read.
  const refresh = () => void queryClient.invalidateQueries({ queryKey })

  function close() {
    setDialog(undefined)
    // Forgets the codes once they have been shown, so the next opening starts with the form. A
    // request still running is left alone, because a reset would detach it and lose the codes it
    // brings. The mutation is declared further down, which works because close is called from
    // handlers, after the render has assigned it.
    if (regenerate.isSuccess) regenerate.reset()
  }

  const disable = useMutation({
    mutationFn: (body: { password: string; code: string }) => api.disable({ body }),
    // Closing happens on success alone. After a failure the dialog stays open, so the user can try
    // again.
    onSuccess() {
      showSuccess('two_factor.toast.disabled')
      refresh()
      close()
    },
    onError: showFailure,
  })

  const regenerate = useMutation({
    mutationFn: (code: string) => api.regenerateRecoveryCodes({ body: { code } }),
    gcTime: 0,
    onSuccess() {
      // The old codes are void by now, so the new ones show even if the dialog was closed while waiting.
      setDialog('regenerate')
      refresh()
    },
    onError: showFailure,
  })

  // Once present, these switch the regenerate dialog from its form to the list and change its
  // title. Done and the dialog's own close both go through close, which clears them.
  const newCodes = regenerate.data?.recoveryCodes

  return (
    <div className={styles.settings}>
      {state?.enabled && (
        <Typography type="s-body" color="tertiary">
          {t('two_factor.codes_left', { count: state.recoveryCodesLeft ?? 0 })}
        </Typography>
      )}
      <div className={styles.actions}>
        {state?.enabled ? (
          <>
            <TextButton variant="danger" size="s" onClick={() => setDialog('disable')}>
              {t('two_factor.disable')}
            </TextButton>
            <Button variant="secondary" size="s" onClick={() => setDialog('regenerate')}>
              {t('two_factor.new_codes')}
            </Button>
          </>
        ) : (
          <Button size="s" disabled={!state} onClick={() => setDialog('setup')}>
            {t('two_factor.enable')}
          </Button>
        )}
      </div>

      <SetupModal open={dialog === 'setup'} onClose={close} onEnabled={refresh} api={api} />
      <CodeConfirmModal
        open={dialog === 'disable'}
        onClose={close}
        title={t('two_factor.disable_modal.title')}
        text={t('two_factor.disable_modal.text')}
        codeLabel={t('two_factor.disable_modal.code')}
        confirmLabel={t('two_factor.disable_modal.confirm')}
        withPassword
        danger
        isLoading={disable.isPending}
        onConfirm={(password, code) => disable.mutateAsync({ password, code })}
      />
      <CodeConfirmModal
        open={dialog === 'regenerate'}
        onClose={close}
        title={t(newCodes ? 'two_factor.codes.title' : 'two_factor.regenerate_modal.title')}
        text={t('two_factor.regenerate_modal.text')}
        codeLabel={t('two_factor.regenerate_modal.code')}
        confirmLabel={t('two_factor.regenerate_modal.confirm')}
        isLoading={regenerate.isPending}
        onConfirm={(_password, code) => regenerate.mutateAsync(code)}
        result={newCodes && <RecoveryCodes codes={newCodes} onDone={close} />}
      />
    </div>
  )
}
