/*
 * Asks for confirmation before a skill is deleted, passing the open state and callbacks through to
 * ConfirmModal.
 */
import { useTranslation } from 'react-i18next'
import { ConfirmModal, type ConfirmModalProps } from '@/components/ConfirmModal/ConfirmModal'

/**
 * The name is optional because callers take it from the removal target, which is undefined while
 * no skill is chosen.
 */
type DeleteSkillModalProps = Pick<ConfirmModalProps, 'open' | 'onClose' | 'onConfirm' | 'isLoading'> & { name?: string }

export function DeleteSkillModal({ name, ...props }: DeleteSkillModalProps) {
  const { t } = useTranslation()
  return (
    <ConfirmModal
      {...props}
      variant="danger"
      title={t('skills.delete')}
      message={t('skills.delete_confirm', { name })}
      confirmLabel={t('common.actions.delete')}
    />
  )
}
