import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Accordion, type AccordionItem } from '@/components/Accordion/Accordion'
import { Card } from '@/components/Card/Card'
import { ConfirmModal } from '@/components/ConfirmModal/ConfirmModal'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { useClanEventTypes } from '@/hooks/useClanEventTypes'
import { formatEventSchedule } from '../eventSchedule'
import { EventTypeBanner } from './EventTypeBanner'
import { EventTypeEditor } from './EventTypeEditor'
import { compareEventTypes, toScheduleEntry, toTypeInput } from './eventTypeRules'
import { type ScheduleSetting, useEventTypeMutations } from './useEventTypeMutations'

interface EventTypesSettingsProps {
  setting: ScheduleSetting
  /** Reads the settings again after the schedule was written. */
  onSuccess: () => Promise<unknown>
  isCreating: boolean
  onCreatingChange: (isCreating: boolean) => void
}

export function EventTypesSettings({ setting, onSuccess, isCreating, onCreatingChange }: EventTypesSettingsProps) {
  const { t } = useTranslation()
  const { types, isLoading } = useClanEventTypes()
  const [expanded, setExpanded] = useState<string[]>([])
  const { createMutation, updateMutation, isUpdating, deleteType } = useEventTypeMutations({
    setting,
    onSuccess,
    onCreatingChange,
    collapse: (typeId) => setExpanded((ids) => ids.filter((id) => id !== String(typeId))),
  })
  const scheduleByType = setting.meta?.schedule ?? {}

  const items = types.toSorted(compareEventTypes).map((type): AccordionItem => ({
    id: String(type.id),
    header: (state) => (
      <EventTypeBanner
        {...state}
        type={type}
        summary={formatEventSchedule(scheduleByType[type.id], t)}
        onToggleActive={(isActive) => updateMutation.mutate({ id: type.id, body: { isActive } })}
      />
    ),
    content: (
      <EventTypeEditor
        type={type}
        schedule={scheduleByType[type.id]}
        isLoading={isUpdating}
        onSubmit={(entries) =>
          updateMutation.mutate({ id: type.id, body: toTypeInput(entries), schedule: toScheduleEntry(entries) })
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
            isLoading={createMutation.isPending}
            onSubmit={(entries) => createMutation.mutate(toTypeInput(entries))}
            onCancel={() => onCreatingChange(false)}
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
