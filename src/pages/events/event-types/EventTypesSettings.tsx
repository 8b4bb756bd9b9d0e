import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { ClanEventType } from '@/api/records/event'
import type { ClanSetting } from '@/api/records/setting'
import { Accordion, type AccordionItem } from '@/components/Accordion/Accordion'
import { Card } from '@/components/Card/Card'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import type { FormRead } from '@/components/form/types'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { useClanEventTypes } from '@/hooks/useClanEventTypes'
import { formatEventSchedule } from '../eventSchedule'
import { EventTypeBanner } from './EventTypeBanner'
import { EventTypeEditor } from './EventTypeEditor'
import { compareEventTypes, toScheduleEntry, toTypeInput } from './eventTypeRules'
import { useEventTypeMutations } from './useEventTypeMutations'

interface EventTypesSettingsProps {
  setting: ClanSetting<'EVENTS_CREATE_SCHEDULE'>
  read: FormRead
  isCreating: boolean
  onCreatingChange: (isCreating: boolean) => void
}

export function EventTypesSettings({ setting, read, isCreating, onCreatingChange }: EventTypesSettingsProps) {
  const { t } = useTranslation()
  const { types, isLoading, read: typesRead } = useClanEventTypes()
  const reads = [typesRead, read]
  const [expanded, setExpanded] = useState<string[]>([])
  const { createMutation, updateMutation, isUpdating, deleteType } = useEventTypeMutations()
  const close = ({ id }: ClanEventType) => setExpanded((ids) => ids.filter((open) => open !== String(id)))
  const scheduleByType = setting.meta?.schedule ?? {}

  const items = types.toSorted(compareEventTypes).map((type): AccordionItem => ({
    id: String(type.id),
    header: (state) => (
      <EventTypeBanner
        {...state}
        type={type}
        summary={formatEventSchedule(scheduleByType[type.id], t)}
        onToggleActive={(isActive) => updateMutation.mutateAsync({ id: type.id, body: { isActive } })}
        onClose={() => close(type)}
      />
    ),
    content: (
      <EventTypeEditor
        type={type}
        schedule={scheduleByType[type.id]}
        reads={reads}
        isLoading={isUpdating}
        isOpen={expanded.includes(String(type.id))}
        onClose={() => close(type)}
        onSubmit={(entries) =>
          updateMutation.mutateAsync({ id: type.id, body: toTypeInput(entries), schedule: toScheduleEntry(entries) })
        }
        onDelete={() => deleteType.request(type)}
      />
    ),
  }))

  return (
    <>
      {isCreating && (
        <Card padding="m">
          <EventTypeEditor
            isOpen
            isLoading={createMutation.isPending}
            onSubmit={(entries) => createMutation.mutateAsync(toTypeInput(entries))}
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
