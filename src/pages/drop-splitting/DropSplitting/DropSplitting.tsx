/*
 * Shows how drops are split between parties, either live for the chosen filters or as stored in a
 * past period. `useReportedFilters` and the period history decide which of the two applies,
 * `useShownReport` turns that into a report, and `renderReport` draws it. The method switches the
 * title, the settings button and the method saved with a new period. Choosing a period locks the
 * filters and turns off editing and sharing, while leadership can still delete periods from the
 * history.
 */
import { SplitMethod } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { clanEventPeriodsApi } from '@/api/clanEventPeriods'
import { CLAN_PERIODS_KEY, clanPeriodsQuery } from '@/api/queries/clanEventPeriods'
import { Alert } from '@/components/Alert/Alert'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconSettings } from '@/components/icons/IconSettings'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { useDropSplitPeriodSelect } from '@/components/PeriodSelect/useDropSplitPeriodSelect'
import { isClanLeadership } from '@/store/roles'
import { formatGroupedInteger } from '@/utils/numbers'
import { ROUTES } from '@/utils/routes'
import { ClassBonusButton } from '../column-settings/ClassBonusButton'
import { DropSplittingColumnsModal } from '../column-settings/DropSplittingColumnsModal'
import { EventDetailsModal, type EventDetailsTarget } from '../event-details/EventDetailsModal'
import { HowCounted } from '../explanation/HowCounted'
import { useSplitHistory } from '../queries'
import { classBonusOverflow, scoreAt } from '../report/figures'
import { ReportTable } from '../report/ReportTable'
import { useBonusPicker } from '../report/useBonusPicker'
import { DropSplittingFilters } from '../shared/DropSplittingFilters'
import { useReportedFilters } from '../shared/filters'
import { PeriodHistory } from '../shared/PeriodHistory'
import { ShareDropButton } from '../shared/ShareDropButton'
import { SplitToolbar, ToolbarButton } from '../shared/SplitToolbar'
import { useShownReport } from './useShownReport'

export function DropSplitting({ method = SplitMethod.CLASSIC }: { method?: SplitMethod }) {
  const { t } = useTranslation()
  const navigate = useNavigate()
  const [isLeadership] = useState(isClanLeadership)
  // Holds the party, event and score as they were when the details were opened; `undefined` means
  // the modal is closed.
  const [details, setDetails] = useState<EventDetailsTarget>()
  const [isColumnsOpen, setColumnsOpen] = useState(false)
  const isNew = method === SplitMethod.NEW

  const { filters, isSettled, filterBarProps } = useReportedFilters()
  const { periods, rangeBounds, ...periodList } = useSplitHistory()
  const history = useDropSplitPeriodSelect(CLAN_PERIODS_KEY, (id) => clanEventPeriodsApi.delete({ params: { id } }))
  // The active id is a string and the records' ids are turned into strings to match it, so id 7 is
  // found by '7'. Until the list has loaded nothing is found, and the page counts as live.
  const period = periods?.find(({ id }) => String(id) === history.activePeriodId)
  const { report, dropType, explanation, ...shown } = useShownReport(method, filters, period)

  // A stored period is a record of a past split, so even leadership only reads it.
  const canEdit = isLeadership && !period
  // Without the right to edit, the picker receives no settings. `useShownReport` also leaves them
  // `undefined` for the classic method, whose settings are `columnSettings`.
  const extras = useBonusPicker(canEdit ? shown.settings : undefined)
  // `undefined` hides the warning below. The check there is against `undefined` and not for a
  // truthy value, so a result of 0 would still show it.
  const overflow = canEdit ? classBonusOverflow(report?.data ?? [], filters.amount) : undefined

  // Editing the activity refreshes the report, and the open details follow it.
  const detailsRow = report?.data.find(({ id }) => id === details?.party.id)
  // Stays `undefined` when the party is no longer in the report, for example after other filters
  // were chosen; the modal then falls back to the score it was opened with.
  const freshScore = details && detailsRow && scoreAt(detailsRow, details.event.id)

  // The loader also covers the wait for the period list, and the moment when filters are still
  // settling with no report to show. Without it the page would flash "no data" before anything was
  // asked. A report without rows counts as empty, just like a missing one.
  function renderReport() {
    if (periodList.isLoading || shown.isLoading || (!report && !isSettled)) return <LoadingState />
    if (!report?.data.length) {
      return (
        <EmptyState
          transparent={false}
          title={t('common.states.no_data')}
          description={t('drop_splitting.empty_description')}
        />
      )
    }
    return (
      <ReportTable
        {...{ report, dropType, explanation, extras }}
        canEditMultiplier={canEdit}
        readAt={shown.readAt}
        onOpenDetails={setDetails}
      />
    )
  }

  // For the new method the settings button leads to a page of its own and is enabled at once. For
  // the classic method it opens a modal here, which is rendered only over loaded column settings,
  // so the button waits for them.
  const actions = (
    <>
      {explanation && <HowCounted {...explanation} />}
      <ClassBonusButton classBonuses={shown.classBonuses} dropType={dropType} />
      {isLeadership && (
        <ToolbarButton
          label={t(isNew ? 'drop_splitting.new_settings' : 'drop_splitting.columns.button')}
          icon={<IconSettings />}
          disabled={!isNew && !shown.columnSettings}
          onClick={() => (isNew ? void navigate(ROUTES.DROP_SPLIT_NEW_SETTINGS) : setColumnsOpen(true))}
        />
      )}
      <PeriodHistory periods={periods} history={history} canDelete={isLeadership} />
    </>
  )

  // Sharing is held back until the filters have settled and the period list is current, since the
  // new period is created from both the filters and the last period's end date. `method` is added
  // to the request body so that the stored period carries the method it was split by.
  return (
    <Page>
      <PageHeader title={t(isNew ? 'sidebar.drop_split_new' : 'sidebar.drop_splitting')} />
      <SplitToolbar actions={actions}>
        <DropSplittingFilters {...filterBarProps} {...rangeBounds} disabled={period !== undefined} />
        {isLeadership && (
          <ShareDropButton
            filters={filters}
            create={(body) => clanEventPeriodsApi.create({ body: { ...body, method } })}
            periodsQuery={clanPeriodsQuery}
            lastPeriodEndDate={rangeBounds.lastPeriodEndDate}
            disabled={!canEdit || !periodList.isCurrent || !isSettled}
          />
        )}
      </SplitToolbar>
      {overflow !== undefined && (
        <Alert color="warning" title={t('drop_splitting.class_bonus_over_gold.title')}>
          {t('drop_splitting.class_bonus_over_gold.text', {
            bonuses: formatGroupedInteger(overflow),
            gold: formatGroupedInteger(filters.amount),
          })}
        </Alert>
      )}
      {renderReport()}
      <EventDetailsModal
        open={details !== undefined}
        onClose={() => setDetails(undefined)}
        event={details?.event}
        party={details?.party}
        eventScore={freshScore ?? details?.eventScore}
      />
      {/* Only over loaded settings: saving an empty form would wipe the stored class bonuses. */}
      {!isNew && shown.columnSettings && (
        <DropSplittingColumnsModal open={isColumnsOpen} onClose={() => setColumnsOpen(false)} />
      )}
    </Page>
  )
}
