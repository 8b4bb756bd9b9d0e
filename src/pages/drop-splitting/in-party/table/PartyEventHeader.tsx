/*
 * Draws the heading of one event column. Events of type `party` get the picture of their event
 * type and a menu to edit or delete them, while other types fall back to the plain shared heading.
 * The menu hands the whole event back to the callbacks, so the parent decides what opens.
 */
import { useQuery } from '@tanstack/react-query'
import { LEADERSHIP_ROLES } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { InPartyReportEvent } from '@/api/records/partySplit'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconEdit } from '@/components/icons/IconEdit'
import { IconMore } from '@/components/icons/IconMore'
import { IconTrash } from '@/components/icons/IconTrash'
import { Menu } from '@/components/Menu/Menu'
import { Permissions } from '@/components/Permissions/Permissions'
import { partyEventTypesQuery } from '@/hooks/usePartyEventTypeOptions'
import { EventHeader } from '../../shared/EventHeader'

interface PartyEventHeaderProps {
  event: InPartyReportEvent
  onEdit: (event: InPartyReportEvent) => void
  onDelete: (event: InPartyReportEvent) => void
}

export function PartyEventHeader({ event, onEdit, onDelete }: PartyEventHeaderProps) {
  const { t } = useTranslation()
  const isPartyEvent = event.eventType === 'party'
  // Must stay above the early return, since hooks have to run in the same order on each render.
  // `enabled` keeps headings of other events from starting the request.
  const { data: types } = useQuery({ ...partyEventTypesQuery, enabled: isPartyEvent })
  if (!isPartyEvent) return <EventHeader event={event} />

  const items = [
    { key: 'edit', label: t('common.actions.edit'), startIcon: <IconEdit />, onClick: () => onEdit(event) },
    { key: 'delete', label: t('common.actions.delete'), startIcon: <IconTrash />, onClick: () => onDelete(event) },
  ]
  // The picture is undefined until the types arrive, or when none has the event's type id, so the
  // heading has to do without one.
  return (
    <EventHeader
      event={event}
      imageSrc={types?.find(({ id }) => id === event.partyEventTypeId)?.imageUrl}
      actions={
        <Permissions allowedRoles={LEADERSHIP_ROLES}>
          <Menu items={items} position="bottom-end">
            <IconButton variant="ghost" size="xs" icon={<IconMore />} aria-label={t('common.actions.more')} />
          </Menu>
        </Permissions>
      }
    />
  )
}
