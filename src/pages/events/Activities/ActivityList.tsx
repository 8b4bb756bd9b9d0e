/*
 * Lists one page of reports under status tabs, with party and event type filters for the clan's
 * leadership. It keeps no state of its own: the filters, the page and the selection come in as
 * props, and each choice goes back through a callback. The parent then supplies new rows.
 */
import { ActivityReportStatus } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { PartyActivity } from '@/api/records/activity'
import { Card } from '@/components/Card/Card'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { buildFilterChips } from '@/components/MobileFilters/buildFilterChips'
import { MobileFilters } from '@/components/MobileFilters/MobileFilters'
import { Pagination } from '@/components/Pagination/Pagination'
import { SelectField } from '@/components/SelectField/SelectField'
import { Tabs } from '@/components/Tabs/Tabs'
import type { ActivityFormMode } from '../activity/form/activityForm'
import styles from './ActivityList.module.css'
import { ActivityListItem } from './ActivityListItem'
import type { ActivityFilters, ActivityPagination } from './useActivityFilters'

/** "Pending" is whatever waits for the one who is looking. */
const STATUS_TABS = [
  { value: ActivityReportStatus.PENDING, cl: 'activities.tabs.not_filled', pl: 'activities.tabs.pending' },
  { value: ActivityReportStatus.FILLED, cl: 'activities.tabs.pending', pl: 'activities.tabs.submitted' },
  { value: ActivityReportStatus.APPROVED, cl: 'activities.tabs.approved', pl: 'activities.tabs.approved' },
  { value: ActivityReportStatus.REJECTED, cl: 'activities.tabs.rejected', pl: 'activities.tabs.rejected' },
] as const

interface ActivityListProps {
  activities: readonly PartyActivity[]
  /**
   * Left out when no row should be marked, as on mobile.
   */
  selectedActivity?: PartyActivity
  /**
   * Also true during a refetch, because the parent passes isFetching.
   */
  isLoading: boolean
  onActivitySelect: (activity: PartyActivity) => void
  mode: ActivityFormMode
  filters: ActivityFilters
  pagination: ActivityPagination
}

export function ActivityList({
  activities,
  selectedActivity,
  isLoading,
  onActivitySelect,
  mode,
  filters,
  pagination,
}: ActivityListProps) {
  const { t } = useTranslation()
  // Used only when there are no rows. Rows that are already there stay visible during a reload
  // instead of giving way to the loading state.
  const placeholder = isLoading ? (
    <LoadingState title={t('common.states.loading')} />
  ) : (
    <EmptyState title={t('activities.empty.title')} description={t('activities.empty.description')} />
  )

  // The mode picks the label of each status: FILLED reads as pending in 'cl' and as submitted in
  // 'pl', while the filter value stays the same. The selected row is found by id and not by
  // object, so the mark survives a reload that brings new objects. The page control appears from
  // two pages on.
  return (
    <Card className={styles.card}>
      <div className={styles.header}>
        {mode === 'cl' && <ClanFilters filters={filters} />}
        <Tabs<ActivityReportStatus>
          variant="ghost"
          fullWidth
          className={styles.statuses}
          items={STATUS_TABS.map((tab) => ({ value: tab.value, label: t(tab[mode]) }))}
          value={filters.statusFilter}
          onChange={filters.onStatusFilterChange}
        />
      </div>
      {activities.length === 0 ? (
        <div className={styles.placeholder}>{placeholder}</div>
      ) : (
        <ul className={styles.list}>
          {activities.map((activity) => (
            <ActivityListItem
              key={activity.id}
              activity={activity}
              selected={activity.id === selectedActivity?.id}
              onSelect={() => onActivitySelect(activity)}
            />
          ))}
        </ul>
      )}
      {pagination.totalPages > 1 && (
        <div className={styles.footer}>
          <Pagination
            currentPage={pagination.currentPage}
            totalPages={pagination.totalPages}
            onChange={pagination.onPageChange}
          />
        </div>
      )}
    </Card>
  )
}

/**
 * Rendered only in 'cl' mode; a party looking at its own reports has no use for choosing a party.
 */
function ClanFilters({ filters }: { filters: ActivityFilters }) {
  const { t } = useTranslation()
  const { partyId, partyOptions, onPartyChange, eventTypeId, eventTypeOptions, onEventTypeChange } = filters
  // An unset filter passes an empty selection. Removing a chip calls the handler without an
  // argument, which is how a filter is cleared here.
  const chips = [
    ...buildFilterChips('party', partyOptions, partyId ? [partyId] : [], () => onPartyChange()),
    ...buildFilterChips('type', eventTypeOptions, eventTypeId ? [eventTypeId] : [], () => onEventTypeChange()),
  ]

  // Clears both filters but leaves the status tab alone, since that one has no chip.
  function reset() {
    onPartyChange()
    onEventTypeChange()
  }

  return (
    <div className={styles.filters}>
      <MobileFilters chips={chips} onReset={reset}>
        <SelectField
          size="s"
          clearable
          avatarShape="square"
          placeholder={t('activities.filters.all_parties')}
          options={partyOptions}
          value={partyId}
          onChange={onPartyChange}
        />
        <SelectField
          size="s"
          clearable
          placeholder={t('activities.filters.all_event_types')}
          options={eventTypeOptions}
          value={eventTypeId}
          onChange={onEventTypeChange}
        />
      </MobileFilters>
    </div>
  )
}
