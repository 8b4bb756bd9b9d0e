/*
 * Runs two-factor setup in one dialog: opening it requests a key, the form sends back a code, and
 * success replaces the form with recovery codes. Two mutations hold the key and the codes, and
 * which one has data decides what is shown.
 */
import { useEffect, useEffectEvent } from 'react'
import { useMutation } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import type { TwoFactorApi } from '@/api/twoFactor'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Modal } from '@/components/Modal/Modal'
import { RecoveryCodes } from './RecoveryCodes'
import { SetupForm } from './SetupForm'
import styles from './TwoFactor.module.css'
import { useTwoFactorToasts } from './twoFactorQueries'

interface SetupModalProps {
  open: boolean
  onClose: () => void
  onEnabled: () => void
  api: TwoFactorApi
}

export function SetupModal({ open, onClose, onEnabled, api }: SetupModalProps) {
  const { t } = useTranslation()
  const { showSuccess, showFailure } = useTwoFactorToasts()

  // Neither the key nor the codes may linger in the cache once the dialog is closed.
  const setup = useMutation({ mutationFn: () => api.startSetup(), gcTime: 0 })
  const enable = useMutation({
    mutationFn: (code: string) => api.enable({ body: { code } }),
    gcTime: 0,
    onSuccess() {
      onEnabled()
      showSuccess('two_factor.toast.enabled')
    },
    onError: showFailure,
  })

  // An effect event sees the latest callbacks without being a dependency, so the effect below
  // reruns only when the dialog opens or closes and not when the parent passes a new onClose.
  const begin = useEffectEvent(() => {
    setup.mutate(undefined, {
      onError(error) {
        showFailure(error)
        onClose()
      },
    })
    // Serves as the effect's cleanup: closing drops the key, and the next opening requests setup
    // again.
    return () => setup.reset()
  })

  useEffect(() => (open ? begin() : undefined), [open])

  function close() {
    onClose()
    // Resetting a pending request would detach it from this component, and its codes would never
    // show.
    if (enable.isSuccess) enable.reset()
  }

  // They show even if the dialog was closed while the code was being checked, since two-factor is then on all the same.
  const codes = enable.data?.recoveryCodes

  function content() {
    // Checked first, because after an early close the setup data is already gone and the loading
    // state would hide the codes.
    if (codes) return <RecoveryCodes codes={codes} onDone={close} />
    if (!setup.data) return <LoadingState title={t('common.states.loading')} />
    return <SetupForm setup={setup.data} isLoading={enable.isPending} onSubmit={enable.mutateAsync} onCancel={close} />
  }

  return (
    <Modal
      open={open || codes !== undefined}
      onClose={close}
      size="l"
      closeOnOverlay={false}
      className={styles.setupDialog}
      title={t(codes ? 'two_factor.codes.title' : 'two_factor.setup.title')}
    >
      {content()}
    </Modal>
  )
}
