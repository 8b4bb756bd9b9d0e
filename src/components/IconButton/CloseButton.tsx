import { useTranslation } from 'react-i18next'
import { IconClose } from '@/components/icons/IconClose'
import { IconButton, type IconButtonProps } from './IconButton'

/** The cross in the corner of a dialog, a panel or a notice. */
export function CloseButton(props: Partial<IconButtonProps>) {
  const { t } = useTranslation()
  return <IconButton icon={<IconClose />} variant="ghost" size="s" aria-label={t('common.actions.close')} {...props} />
}
