/*
 * Shows a dialog that has the server make a new password for one member and displays it beside the
 * login. The mutation's result alone drives the view: without one the dialog offers the button,
 * with one it swaps the button for the password row and its copy action. Nothing is requested
 * until the button is pressed, and closing resets the mutation, so the next member starts from the
 * button again.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { queryKeys } from '@/api/queryKeys'
import type { User } from '@/api/records/user'
import { usersApi } from '@/api/users'
import { Button } from '@/components/Button/Button'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCopy } from '@/components/icons/IconCopy'
import { IconLock } from '@/components/icons/IconLock'
import { IconUser } from '@/components/icons/IconUser'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Modal } from '@/components/Modal/Modal'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { Typography } from '@/components/Typography/Typography'
import { useCopyText } from '@/components/Toast/useCopyText'
import { singleClick } from '@/utils/singleClick'
import styles from './ResetPasswordModal.module.css'

interface CredentialProps {
  icon: ReactNode
  label: string
  value: string | undefined
  /**
   * Drawn after the value in the same row. The password row puts its copy button here and the
   * login row leaves it out.
   */
  children?: ReactNode
}

function Credential({ icon, label, value, children }: CredentialProps) {
  return (
    <div role="group" aria-label={label} className={styles.row}>
      <IconWrapper icon={icon} aria-hidden />
      <span className={styles.label}>{label}</span>
      <code className={styles.value}>{value}</code>
      {children}
    </div>
  )
}

interface ResetPasswordModalProps {
  open: boolean
  onClose: () => void
  /**
   * With null the login row has no value and pressing the button sends nothing.
   */
  member: User | null
}

export function ResetPasswordModal({ open, onClose, member }: ResetPasswordModalProps) {
  const { t } = useTranslation()
  const copyText = useCopyText()

  const regenerate = useMutationWithToast({
    mutationFn: (userId: number) => usersApi.regeneratePassword({ params: { userId } }),
    // The password must not outlive the dialog in the cache.
    gcTime: 0,
    invalidates: [queryKeys.membersTable.all],
    success: 'members.regenerate_password.success',
    failure: 'members.regenerate_password.error',
    refusals: {},
  })
  // Undefined until the request succeeds and again after reset(), which is what brings the button
  // back.
  const password = regenerate.data?.password

  // The dialog has to close through here and not through onClose directly, or the password just
  // shown would still be in the mutation when the dialog opens for somebody else.
  function close() {
    // Also lets go of a request still under way, whose answer would otherwise show under the next member's login.
    regenerate.reset()
    onClose()
  }

  return (
    <Modal open={open} onClose={close} size="s" title={t('members.regenerate_password.modal_title')}>
      <div className={styles.body}>
        <Typography tag="p" type="s-body" color="secondary">
          {t('members.regenerate_password.modal_description')}
        </Typography>
        <Credential icon={<IconUser />} label={t('members.fields.login')} value={member?.login} />
        {password ? (
          <Credential icon={<IconLock />} label={t('members.fields.password')} value={password}>
            <IconButton
              variant="ghost"
              size="s"
              icon={<IconCopy />}
              aria-label={t('common.copy')}
              onClick={() => copyText(password)}
            />
          </Credential>
        ) : (
          <Button disabled={regenerate.isPending} onClick={singleClick(() => member && regenerate.mutate(member.id))}>
            {t(regenerate.isPending ? 'common.states.loading' : 'members.regenerate_password.regenerate_button')}
          </Button>
        )}
      </div>
    </Modal>
  )
}
