/*
 * Shows the edit and delete buttons of a row to the clan leadership roles. It only reports clicks:
 * what they do, and whether a deletion is confirmed first, is up to the caller.
 */
import { CLAN_LEADERSHIP_ROLES } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { IconButton } from '@/components/IconButton/IconButton'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { IconEdit } from '@/components/icons/IconEdit'
import { Permissions } from '@/components/Permissions/Permissions'
import styles from './AccordionHeader.module.css'

export interface RowActionsProps {
  onEdit: () => void
  onDelete: () => void
  /**
   * Disables both buttons together, so neither action can be started from this row while the
   * caller is busy.
   */
  isLoading: boolean
}

export function RowActions({ onEdit, onDelete, isLoading }: RowActionsProps) {
  const { t } = useTranslation()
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
        <RemoveButton disabled={isLoading} onClick={onDelete} />
      </div>
    </Permissions>
  )
}
