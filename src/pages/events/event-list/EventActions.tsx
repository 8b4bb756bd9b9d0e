/*
 * Renders the Edit and Delete buttons for one event and hands that event back through the caller's
 * callbacks. It changes nothing itself and checks no role, so the caller decides who sees it and
 * what a click leads to.
 */
import { useTranslation } from 'react-i18next'
import type { ClanEvent } from '@/api/records/event'
import { IconButton } from '@/components/IconButton/IconButton'
import { RemoveButton } from '@/components/IconButton/RemoveButton'
import { IconEdit } from '@/components/icons/IconEdit'
import { cx } from '@/utils/cx'
import banner from '../banner.module.css'
import styles from './EventActions.module.css'

/**
 * Kept apart from the look of the buttons, so that a card can take the same props and pass them
 * through.
 */
export interface ManagedEventProps {
  event: ClanEvent
  onEdit: (event: ClanEvent) => void
  onDelete: (event: ClanEvent) => void
}

/**
 * The caller words the edit label, whereas the delete label is fixed inside. Both buttons show
 * just an icon, so the label is also their accessible name and tooltip.
 */
interface EventActionsProps extends ManagedEventProps {
  size: 's' | 'm'
  editLabel: string
  className?: string
}

/** Edit and Delete, on a plate that keeps them readable over any picture. */
export function EventActions({ event, onEdit, onDelete, size, editLabel, className }: EventActionsProps) {
  const { t } = useTranslation()
  const deleteLabel = t('common.actions.delete')
  return (
    <div className={cx(banner.glass, styles.actions, className)}>
      <IconButton
        variant="ghost"
        size={size}
        icon={<IconEdit />}
        aria-label={editLabel}
        title={editLabel}
        onClick={() => onEdit(event)}
      />
      <RemoveButton size={size} aria-label={deleteLabel} title={deleteLabel} onClick={() => onDelete(event)} />
    </div>
  )
}
