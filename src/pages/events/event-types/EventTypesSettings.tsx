/*
 * Lists the clan's event types as accordion rows, each with a banner and an editor, and adds a
 * card for a new type while `isCreating` is set. Types come from their own query and schedules
 * from the setting passed in; the two are joined here by type id. Writes go through
 * `useEventTypeMutations`, where a deletion is first requested and then confirmed in the modal.
 * The component's own state is just the list of expanded rows.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { ClanEventType } from '@/api/records/event'
import type { ClanSetting } from '@/api/records/setting'
import { Accordion, type AccordionItem } from '@/components/Accordion/Accordion'
import { Card } from '@/components/Card/Card'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { useClanEventTypes } from '@/hooks/useClanEventTypes'
import { formatEventSchedule } from '../eventSchedule'
import { EventTypeBanner } from './EventTypeBanner'
import { EventTypeEditor } from './EventTypeEditor'
import { compareEventTypes, toTypeInput } from './eventTypeRules'
import { useEventTypeMutations } from './useEventTypeMutations'

interface EventTypesSettingsProps {
  setting: ClanSetting<'EVENTS_CREATE_SCHEDULE'>
  /** When the setting was last read. */
  readAt: number
  isCreating: boolean
  /**
   * The parent owns the flag; both cancelling and a finished creation ask for false.
   */
  onCreatingChange: (isCreating: boolean) => void
}

export function EventTypesSettings({ setting, readAt, isCreating, onCreatingChange }: EventTypesSettingsProps) {
  const { t } = useTranslation()
  const { types, isLoading, read: typesRead } = useClanEventTypes()
  // Holds ids as strings to match the `id` of the accordion items.
  const [expanded, setExpanded] = useState<string[]>([])
  const { createMutation, switchMutation, saveMutation, isUpdating, deleteType } = useEventTypeMutations()
  // Filters the current list, so a row closed after a slow save leaves alone those opened
  // meanwhile.
  const close = ({ id }: ClanEventType) => setExpanded((ids) => ids.filter((open) => open !== String(id)))
  const scheduleByType = setting.meta?.schedule ?? {}

  // An editor's entries mix two sources, so the older read counts: a setting read at 1000 and
  // types read at 1500 give 1000. `toSorted` makes a copy and leaves the hook's array in its
  // order.
  const items = types.toSorted(compareEventTypes).map((type): AccordionItem => ({
    id: String(type.id),
    header: (state) => (
      <EventTypeBanner
        {...state}
        type={type}
        summary={formatEventSchedule(scheduleByType[type.id], t)}
        onToggleActive={(isActive) => switchMutation.mutateAsync({ id: type.id, isActive })}
        onClose={() => close(type)}
      />
    ),
    content: (
      <EventTypeEditor
        type={type}
        schedule={scheduleByType[type.id]}
        readAt={Math.min(readAt, typesRead.dataUpdatedAt)}
        isUpdating={isUpdating}
        isOpen={expanded.includes(String(type.id))}
        onClose={() => close(type)}
        onSubmit={({ over }) => saveMutation.mutateAsync({ type, over })}
        onDelete={() => deleteType.request(type)}
      />
    ),
  }))

  // A creation sends the plain `values`, as there is no stored type to lay changes over.
  return (
    <>
      {isCreating && (
        <Card padding="m">
          <EventTypeEditor
            isOpen
            onSubmit={({ values }) => createMutation.mutateAsync(toTypeInput(values))}
            onClose={() => onCreatingChange(false)}
          />
        </Card>
      )}
      {isLoading && <LoadingState title={t('common.states.loading')} />}
      <Accordion variant="separated" allowMultiple items={items} expanded={expanded} onChange={setExpanded} />
      <ConfirmModal
        {...deleteType.modalProps}
        variant="danger"
        title={t('party_events.manage_types.delete_confirm_title')}
        message={t('settings.event_types.delete_message', { name: deleteType.target?.title ?? '' })}
        confirmLabel={t('common.actions.delete')}
      />
    </>
  )
}
