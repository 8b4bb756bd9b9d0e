/*
 * Lets the user narrow the statistics by date range, event types and single events. The parent
 * owns the filter: each change builds a complete new one and hands it to `onChange`, and nothing
 * is stored here. Fields, presets and removable chips go through the same three setters, so the
 * dependency between the filters is handled in one place.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { type DateRange, EMPTY_RANGE } from '@/components/DatepickerField/calendar'
import { DatepickerField } from '@/components/DatepickerField/DatepickerField'
import { buildFilterChips } from '@/components/MobileFilters/buildFilterChips'
import { MobileFilters } from '@/components/MobileFilters/MobileFilters'
import { SelectField } from '@/components/SelectField/SelectField'
import { useClanEventTypeOptions } from '@/hooks/useClanEventTypeOptions'
import { useDateQuickRanges } from '@/hooks/useDateQuickRanges'
import { formatDate } from '@/utils/dates'
import { eventOptionsQuery, type StatisticsFilter } from './queries'
import styles from './StatisticsFilters.module.css'

/**
 * An empty list means no restriction, as the placeholders for all types and all events suggest.
 * The object is handed out as it is on every reset, so it must not be mutated.
 */
export const NO_FILTER: StatisticsFilter = { range: EMPTY_RANGE, eventTypeIds: [], eventIds: [] }

interface StatisticsFiltersProps {
  filter: StatisticsFilter
  onChange: (filter: StatisticsFilter) => void
}

export function StatisticsFilters({ filter, onChange }: StatisticsFiltersProps) {
  const { t } = useTranslation()
  // Inactive types stay on offer, so the statistics can still be narrowed to them.
  const typeOptions = useClanEventTypeOptions({ includeInactive: true })
  // Until the query has an answer the list is empty, and the event field has nothing to offer.
  const eventOptions = useQuery(eventOptionsQuery(filter)).data ?? []

  // The events on offer depend on the range and the types, so a change of either drops the chosen ones.
  const setRange = (range: DateRange) => onChange({ ...filter, range, eventIds: [] })
  const setTypes = (eventTypeIds: string[]) => onChange({ ...filter, eventTypeIds, eventIds: [] })
  // Range and types stay as they are here, since they determine which events could be chosen in
  // the first place.
  const setEvents = (eventIds: string[]) => onChange({ ...filter, eventIds })
  // Presets use `setRange` rather than `onChange`, so a quick range also clears the chosen events.
  const presets = useDateQuickRanges(setRange)

  const { start, end } = filter.range
  // A range with only one end gets no date chip, since the label needs both. Removing that chip
  // restores `EMPTY_RANGE` and drops the chosen events along with it.
  const chips = [
    ...(start && end
      ? [{ key: 'date', label: `${formatDate(start)} – ${formatDate(end)}`, onRemove: () => setRange(EMPTY_RANGE) }]
      : []),
    ...buildFilterChips('type', typeOptions, filter.eventTypeIds, setTypes),
    ...buildFilterChips('event', eventOptions, filter.eventIds, setEvents),
  ]

  return (
    <MobileFilters chips={chips} onReset={() => onChange(NO_FILTER)}>
      <div className={styles.fields}>
        <DatepickerField
          range
          clearable
          size="s"
          placeholder={t('party_detail.member_stats.quick_full_history')}
          value={filter.range}
          onChange={setRange}
          presets={presets}
        />
        <SelectField
          multiple
          clearable
          size="s"
          showAvatar={false}
          placeholder={t('parties.statistics.all_event_types')}
          renderMultipleValue={() =>
            t('parties.statistics.selected_event_types', { number: filter.eventTypeIds.length })
          }
          options={typeOptions}
          value={filter.eventTypeIds}
          onChange={setTypes}
        />
        <SelectField
          multiple
          clearable
          searchable
          size="s"
          showAvatar={false}
          placeholder={t('parties.statistics.all_events')}
          renderMultipleValue={() => t('parties.statistics.selected_events', { number: filter.eventIds.length })}
          options={eventOptions}
          value={filter.eventIds}
          onChange={setEvents}
        />
      </div>
    </MobileFilters>
  )
}
