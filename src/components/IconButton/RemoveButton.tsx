import { useTranslation } from 'react-i18next'
import { IconTrash } from '@/components/icons/IconTrash'
import { IconButton, type IconButtonProps } from './IconButton'

/** The red bin at the end of a row or on a card. */
export function RemoveButton(props: Partial<IconButtonProps>) {
  const { t } = useTranslation()
  return (
    <IconButton
      icon={<IconTrash />}
      variant="ghost"
      color="danger"
      size="s"
      aria-label={t('common.actions.delete')}
      {...props}
    />
  )
}
