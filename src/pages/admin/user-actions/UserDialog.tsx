/*
 * Draws a modal about one user with the caller's text and fields, and runs the caller's request
 * when it is submitted. A submit notes the current opening, awaits the request and hands the
 * answer to onDone only if that opening still stands.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { TenantUser } from '@/api/records/tenant'
import { Button } from '@/components/Button/Button'
import { Modal } from '@/components/Modal/Modal'
import { Typography } from '@/components/Typography/Typography'
import { useOpening } from '@/hooks/useOpening'
import { singleClick } from '@/utils/singleClick'
import styles from './UserDialog.module.css'

/** A dialog about one user of a tenant: open while it is given one. */
export interface UserModalProps {
  user: TenantUser | null
  slug: string
  onClose: () => void
}

interface UserDialogProps<Answer> extends Omit<UserModalProps, 'slug'> {
  title: string
  text: string
  submitLabel: string
  canSubmit?: boolean
  /**
   * Disables both footer buttons. The modal itself still gets onClose meanwhile, so a request can
   * outlive the opening that sent it.
   */
  isBusy: boolean
  /**
   * A rejection leaves the dialog open and is not reported here, so telling the user about a
   * failure falls to the caller.
   */
  onSubmit: (user: TenantUser) => Promise<Answer>
  /** In place of closing, once the request has succeeded. */
  onDone?: (answer: Answer) => void
  children: ReactNode
}

export function UserDialog<Answer>({
  user,
  onClose,
  title,
  text,
  submitLabel,
  canSubmit = true,
  isBusy,
  onSubmit,
  onDone = onClose,
  children,
}: UserDialogProps<Answer>) {
  const { t } = useTranslation()
  const opening = useOpening(user?.id)

  async function submit(target: TenantUser) {
    // Taken before the await: by the time the answer comes, the dialog may be closed or about
    // another user, and onDone would then act on the wrong opening.
    const isStillOpen = opening.remember()
    const answer = await onSubmit(target)
    if (isStillOpen()) onDone(answer)
  }

  return (
    <Modal
      open={user !== null}
      onClose={onClose}
      title={title}
      footer={
        <>
          <Button variant="secondary" disabled={isBusy} onClick={onClose}>
            {t('common.actions.cancel')}
          </Button>
          <Button
            disabled={isBusy || !canSubmit}
            onClick={singleClick(() => user && submit(user).catch(() => undefined))}
          >
            {submitLabel}
          </Button>
        </>
      }
    >
      <div className={styles.body}>
        <Typography tag="p" type="s-body" color="secondary">
          {text}
        </Typography>
        {children}
      </div>
    </Modal>
  )
}
