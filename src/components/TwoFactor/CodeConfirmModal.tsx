/*
 * Asks for a code, and optionally a password, before a two-factor change goes ahead. The parent
 * owns the open flag, the texts and the request; the form holds the typed entries and hands them
 * to onConfirm. When the parent supplies a result, it takes the form's place inside the same
 * dialog, so a follow-up such as new codes needs no second window.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/components/Button/Button'
import { BoundTextField } from '@/components/form/BoundTextField'
import { Form } from '@/components/form/Form'
import { Modal } from '@/components/Modal/Modal'
import { Typography } from '@/components/Typography/Typography'
import { formatTwoFactorCode } from './formatTwoFactorCode'
import styles from './TwoFactor.module.css'

interface Entries {
  password: string
  code: string
}

interface CodeConfirmModalProps {
  open: boolean
  onClose: () => void
  title: string
  text: string
  codeLabel: string
  confirmLabel: string
  /**
   * When false, the password field is not shown and onConfirm receives an empty string as its
   * first argument.
   */
  withPassword?: boolean
  /**
   * Changes the look of the confirm button and nothing else.
   */
  danger?: boolean
  /**
   * Blocks the confirm button while the request runs, so that it can't be pressed twice.
   */
  isLoading: boolean
  onConfirm: (password: string, code: string) => Promise<unknown>
  /** Shown in place of the form. */
  result?: ReactNode
}

export function CodeConfirmModal({
  open,
  onClose,
  title,
  text,
  codeLabel,
  confirmLabel,
  withPassword = false,
  danger = false,
  isLoading,
  onConfirm,
  result,
}: CodeConfirmModalProps) {
  const { t } = useTranslation()

  // Clicking the overlay does not close the dialog, so a stray click won't discard the entries.
  // Confirming needs a code that is more than spaces and, where asked for, a password. The code is
  // trimmed on submit, but the password is passed on exactly as typed, since spaces can be part of
  // it.
  return (
    <Modal open={open} onClose={onClose} title={title} closeOnOverlay={false}>
      {result ?? (
        <Form
          className={styles.stack}
          initialValues={{ password: '', code: '' }}
          onSubmit={({ password, code }) => onConfirm(password, code.trim())}
        >
          {({ values }) => (
            <>
              <Typography tag="p" type="s-body" color="secondary">
                {text}
              </Typography>
              {withPassword && (
                <BoundTextField<Entries>
                  name="password"
                  type="password"
                  withPasswordToggle
                  autoComplete="current-password"
                  label={t('two_factor.disable_modal.password')}
                />
              )}
              <BoundTextField<Entries>
                name="code"
                autoComplete="one-time-code"
                format={formatTwoFactorCode}
                label={codeLabel}
              />
              <div className={styles.actions}>
                <Button variant="secondary" size="s" onClick={onClose}>
                  {t('common.actions.cancel')}
                </Button>
                <Button
                  type="submit"
                  variant={danger ? 'danger' : 'primary'}
                  size="s"
                  disabled={isLoading || !values.code.trim() || (withPassword && !values.password)}
                >
                  {confirmLabel}
                </Button>
              </div>
            </>
          )}
        </Form>
      )}
    </Modal>
  )
}
