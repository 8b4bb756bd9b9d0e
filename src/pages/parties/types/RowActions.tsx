/*
 * Draws the edit and delete buttons of a row inside a permission check for the clan leadership
 * roles. It changes no data itself: a click goes to the caller's callback.
 */
import { CLAN_LEADERSHIP_ROLES } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconTrash } from '@/components/icons/IconTrash'
import { Permissions } from '@/components/Permissions/Permissions'
import styles from './AccordionHeader.module.css'

export interface RowActionsProps {
  onEdit: () => void
  onDelete: () => void
  /**
   * Disables both buttons, so neither callback can be started by a click while it is true.
   */
  isLoading: boolean
}

export function RowActions({ onEdit, onDelete, isLoading }: RowActionsProps) {
  const { t } = useTranslation()
  // The buttons show nothing but an icon, so the aria-label is what gives them a name for screen
  // readers.
  return (
    <Permissions allowedRoles={CLAN_LEADERSHIP_ROLES}>
      <div className={styles.actions}>
        <IconButton
          variant="ghost"
          size="s"
          icon={<IconEdit />}
          aria-label={t('common.actions.edit')}
          disabled={isLoading}
          onClick={onEdit}
        />
        <IconButton
          variant="ghost"
          size="s"
          color="danger"
          icon={<IconTrash />}
          aria-label={t('common.actions.delete')}
          disabled={isLoading}
          onClick={onDelete}
        />
      </div>
    </Permissions>
  )
}
