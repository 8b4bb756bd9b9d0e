/*
 * Shows how drops are split between the members of one party, with the events that earned them,
 * and opens the forms that change events, attendance and the split configuration. The report comes
 * from the chosen period or, without one, from the live query for the filters. The table shows
 * that report, while the forms work on a second one from `useEditedReport`, with filters of its
 * own. Choosing a period hides the configuration and add-event buttons and makes attendance
 * read-only.
 */
import { useQuery } from '@tanstack/react-query'
import { LEADERSHIP_ROLES } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { inPartyDropSplittingApi } from '@/api/inPartyDropSplitting'
import type { InPartyReportEvent } from '@/api/records/partySplit'
import { IconPlus } from '@/components/icons/IconPlus'
import { IconSettings } from '@/components/icons/IconSettings'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { useDropSplitPeriodSelect } from '@/components/PeriodSelect/useDropSplitPeriodSelect'
import { useCurrentUser } from '@/hooks/useCurrentUser'
import { AttendanceModal } from '../in-party/attendance/AttendanceModal'
import { DropSplitConfigSideModal } from '../in-party/config/DropSplitConfigSideModal'
import { PartyEventDialogs } from '../in-party/events/PartyEventDialogs'
import { usePartyEventHandlers } from '../in-party/events/usePartyEventHandlers'
import { EventTypeFilter } from '../in-party/EventTypeFilter'
import { GuestsBlock } from '../in-party/GuestsBlock'
import { PARTY_PERIODS_KEY, partyPeriodsQuery, partyReportQuery } from '../in-party/queries'
import { eventTypeOptions, mainMembersFirst } from '../in-party/report'
import { MemberTable } from '../in-party/table/MemberTable'
import { useEditedReport } from '../in-party/useEditedReport'
import { DropSplittingFilters } from '../shared/DropSplittingFilters'
import { hasRange, useReportedFilters } from '../shared/filters'
import { PeriodHistory } from '../shared/PeriodHistory'
import { isListCurrent, shownDropType } from '../shared/periods'
import { ShareDropButton } from '../shared/ShareDropButton'
import { SplitToolbar, ToolbarButton } from '../shared/SplitToolbar'

export function PartyDropSplitting() {
  const { t } = useTranslation()
  const { user } = useCurrentUser()
  // Stays false until the user is known, so the editing controls appear only after the role has
  // loaded.
  const canEdit = user !== undefined && LEADERSHIP_ROLES.includes(user.role)
  // An empty string means no filter, and events of every type are shown.
  const [eventType, setEventType] = useState('')
  const [isConfigOpen, setConfigOpen] = useState(false)
  const [attendanceEvent, setAttendanceEvent] = useState<InPartyReportEvent>()
  const eventHandlers = usePartyEventHandlers()

  const { filters, isSettled, filterBarProps } = useReportedFilters()
  const periodList = useQuery(partyPeriodsQuery)
  const periods = periodList.data?.data
  const history = useDropSplitPeriodSelect(PARTY_PERIODS_KEY, (id) =>
    inPartyDropSplittingApi.deletePeriod({ params: { id } }),
  )
  const period = periods?.find(({ id }) => String(id) === history.activePeriodId)

  const live = useQuery(partyReportQuery(filters))
  // Neither the answer for an earlier range nor figures that failed to reload may pass for the current split.
  const liveReport = hasRange(filters) && !live.isError ? live.data : undefined
  // A chosen period does not fall back to the live report, even if it has none of its own; mixing
  // the two would show current figures under a past period.
  const report = period ? period.report : liveReport
  const rows = mainMembersFirst(report?.partyData?.memberDrops ?? [])
  const events = report?.eventsList ?? []
  const typeOptions = eventTypeOptions(events)
  // Drops a type the shown events no longer contain, since the table would otherwise have no event
  // columns and the select no matching option. With no report the choice is kept, so a reload does
  // not clear it. The reset makes the condition false, so the extra render happens once.
  if (report && eventType && !typeOptions.some(({ value }) => value === eventType)) setEventType('')

  // Kept apart from `isFormOpen` because an event form, unlike the configuration, must not switch
  // to the last period's days.
  const isEventFormOpen = attendanceEvent !== undefined || eventHandlers.isEventModalOpen
  const isFormOpen = isConfigOpen || isEventFormOpen
  // Once every day is shared, the configuration comes with the report on the last period's days: any report carries it.
  const configPeriod = hasRange(filters) || isEventFormOpen ? undefined : periods?.[0]
  // A chosen period comes before `configPeriod`. The last argument is true only while a form is
  // open, and a viewer who cannot edit needs `configPeriod` as well. Such a viewer with a range
  // chosen therefore passes false, while without a range, and with at least one stored period,
  // opening the configuration passes true.
  const edited = useEditedReport(filters, period ?? configPeriod, isFormOpen && (canEdit || configPeriod !== undefined))
  // Still waiting for a report, the configuration would open by itself over the period chosen since.
  if (period && isConfigOpen && !edited.report) setConfigOpen(false)

  // The configuration button is also there for those who cannot edit, as its modal opens read-only
  // for them. Adding an event needs both the right to edit and the live split.
  const actions = (
    <>
      <EventTypeFilter options={typeOptions} value={eventType} onChange={setEventType} />
      {!period && (
        <ToolbarButton
          label={t('in_party_drop_splitting.config_button')}
          icon={<IconSettings />}
          onClick={() => setConfigOpen(true)}
        />
      )}
      <PeriodHistory periods={periods} history={history} canDelete={canEdit} />
      {canEdit && !period && (
        <ToolbarButton
          data-tour="pds-add-event"
          variant="primary"
          label={t('in_party_drop_splitting.add_event')}
          icon={<IconPlus />}
          onClick={eventHandlers.handleOpenAddEventModal}
        />
      )}
    </>
  )

  // The type filter narrows only the events passed to the table; the member rows and the guests
  // block keep the whole report, so their totals do not follow it. A refetch shows the table as
  // loading, except while a form is open over a report. The attendance modal takes its members
  // from the table's rows for a stored period, and otherwise from the report being edited.
  return (
    <Page>
      <PageHeader title={t('sidebar.drop_splitting')} />
      <SplitToolbar actions={actions}>
        <DropSplittingFilters
          {...filterBarProps}
          lastPeriodEndDate={periods?.[0]?.endDate}
          disabled={period !== undefined}
        />
        {canEdit && (
          <ShareDropButton
            data-tour="pds-split"
            filters={filters}
            create={(body) => inPartyDropSplittingApi.createPeriod({ body })}
            periodsQuery={partyPeriodsQuery}
            lastPeriodEndDate={periods?.[0]?.endDate}
            disabled={period !== undefined || !isListCurrent(periodList) || !isSettled}
          />
        )}
      </SplitToolbar>
      <MemberTable
        report={report}
        rows={rows}
        events={events.filter(({ type }) => !eventType || type === eventType)}
        dropType={shownDropType(period, filters)}
        // A form gives the focus back to the cell that opened it, so what it reads again does not replace the rows.
        isLoading={!period && !(report && isFormOpen) && (live.isFetching || (!report && !isSettled))}
        onEditEvent={eventHandlers.handleEditPartyEvent}
        onDeleteEvent={eventHandlers.handleDeletePartyEvent}
        onAttendanceClick={setAttendanceEvent}
      />
      {report && <GuestsBlock report={report} />}
      <PartyEventDialogs handlers={eventHandlers} filters={edited.filters} events={edited.report?.eventsList ?? []} />
      <DropSplitConfigSideModal
        open={isConfigOpen}
        onClose={() => setConfigOpen(false)}
        filters={edited.filters}
        dropSplitConfig={edited.report?.partyData?.dropSplitConfig}
        readOnly={!canEdit}
      />
      <AttendanceModal
        open={attendanceEvent !== undefined}
        onClose={() => setAttendanceEvent(undefined)}
        filters={edited.filters}
        members={period ? rows : (edited.report?.partyData?.memberDrops ?? [])}
        event={attendanceEvent}
        readOnly={!canEdit || period !== undefined}
      />
    </Page>
  )
}
