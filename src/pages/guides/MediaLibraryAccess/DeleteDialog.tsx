/*
 * Presets the shared confirmation for deletions. The caller's props are spread last and can
 * override the presets.
 */
import { useTranslation } from 'react-i18next'
import { ConfirmModal, type ConfirmModalProps } from '@/components/ConfirmModal/ConfirmModal'

export function DeleteDialog(props: ConfirmModalProps) {
  const { t } = useTranslation()
  return <ConfirmModal variant="danger" confirmLabel={t('common.actions.delete')} {...props} />
}
