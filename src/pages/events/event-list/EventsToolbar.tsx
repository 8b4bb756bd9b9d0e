/*
 * Lets the viewer narrow the events by type and date, and offers the create button to clan
 * leadership. It holds no filter state: values and setters come from useEventFilters through the
 * filters prop, so the parent sees each change. The same state is shown twice, in the fields and
 * as removable chips.
 */
import { CLAN_LEADERSHIP_ROLES } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { EMPTY_RANGE } from '@/components/DatepickerField/calendar'
import { DatepickerField } from '@/components/DatepickerField/DatepickerField'
import { IconPlus } from '@/components/icons/IconPlus'
import { buildFilterChips } from '@/components/MobileFilters/buildFilterChips'
import { MobileFilters } from '@/components/MobileFilters/MobileFilters'
import { Permissions } from '@/components/Permissions/Permissions'
import { SelectField } from '@/components/SelectField/SelectField'
import { TextButton } from '@/components/TextButton/TextButton'
import { useClanEventTypeOptions } from '@/hooks/useClanEventTypeOptions'
import { formatDate } from '@/utils/dates'
import styles from './EventsToolbar.module.css'
import type { EventFilterState } from './useEventFilters'

export function EventsToolbar({ filters, onCreate }: { filters: EventFilterState; onCreate: () => void }) {
  const { t } = useTranslation()
  // One list feeds both the select and the chips, so a chosen type is named alike in both.
  const typeOptions = useClanEventTypeOptions()
  // The picker needs range, which may hold just one end while the viewer is still choosing. The
  // chip needs period, which exists once both ends are set.
  const { typeIds, setTypeIds, range, setRange, period, reset } = filters

  const chips = buildFilterChips('type', typeOptions, typeIds, setTypeIds)
  // The date chip comes after those for the types. Removing it clears the dates alone, while reset
  // clears the types as well.
  if (period) {
    const label = `${formatDate(period.start)} – ${formatDate(period.end)}`
    chips.push({ key: 'date', label, onRemove: () => setRange(EMPTY_RANGE) })
  }

  return (
    <div role="search" aria-label={t('events.title')} className={styles.toolbar}>
      <div className={styles.filters}>
        <MobileFilters chips={chips} onReset={reset}>
          <SelectField
            multiple
            clearable
            showAvatar={false}
            maxVisibleChips={3}
            placeholder={t('events.all_types')}
            options={typeOptions}
            value={typeIds}
            onChange={setTypeIds}
            className={styles.types}
          />
          <DatepickerField
            range
            clearable
            placeholder={t('events.filter_by_date')}
            value={range}
            onChange={setRange}
            className={styles.dates}
          />
        </MobileFilters>
      </div>
      <Permissions allowedRoles={CLAN_LEADERSHIP_ROLES}>
        <TextButton size="m" startIcon={<IconPlus />} data-tour="events-create" onClick={onCreate}>
          {t('events.create_event')}
        </TextButton>
      </Permissions>
    </div>
  )
}
