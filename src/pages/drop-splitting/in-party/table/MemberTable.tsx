/*
 * Renders the members of one party's split as a table, with summary columns first and one column
 * for each entry of the event list after them. The element's measured width and the boost setting
 * shape the event list, the columns are built from that list, and both go to the shared table. The
 * callbacks for editing, deleting and attendance pass straight through to the column hook.
 */
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import type { DropType } from '@/api/records/dropSplit'
import type { InPartyDropReport, InPartyMemberDrop, InPartyReportEvent } from '@/api/records/partySplit'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { useElementWidth } from '@/hooks/useElementWidth'
import { SplitTable } from '../../shared/SplitTable'
import { endsMainMembers, isBoostTracked, numberOrZero, withPlaceholders } from '../report'
import styles from './table.module.css'
import { useInPartyMemberColumns, type InPartyEventActions } from './useInPartyMemberColumns'

/**
 * Loading rows to show while there are no members yet; with 4 rows already loaded, 4 are asked for
 * instead.
 */
const MAIN_MEMBERS = 9

interface MemberTableProps extends InPartyEventActions {
  report: InPartyDropReport | null | undefined
  rows: InPartyMemberDrop[]
  events: InPartyReportEvent[]
  dropType: DropType
  isLoading: boolean
}

export function MemberTable({ report, rows, events, isLoading, ...options }: MemberTableProps) {
  const { t } = useTranslation()
  const areaRef = useRef<HTMLDivElement>(null)
  const config = report?.partyData?.dropSplitConfig
  const boostTracked = isBoostTracked(config)
  // The padded list, not `events`, has to feed both the columns and the static count. With 8
  // entries and the boost column shown there are 14 columns, and 14 − 8 leaves 6 static ones;
  // counting `events` here would move that boundary.
  const eventsList = withPlaceholders(events, useElementWidth(areaRef), boostTracked)
  const columns = useInPartyMemberColumns({
    ...options,
    eventsList,
    goldPerPoint: numberOrZero(report?.goldPerPoint),
    boostCalculationScope: config?.boostCalculationScope,
    showBoostColumn: boostTracked,
  })

  return (
    <div ref={areaRef}>
      <SplitTable
        columns={columns}
        staticColumnsCount={columns.length - eventsList.length}
        data={rows}
        rowKey="userId"
        isLoading={isLoading}
        loadingRows={rows.length || MAIN_MEMBERS}
        rowClassName={(_, index) => endsMainMembers(rows, index) && styles.lastMain}
        emptyState={
          <EmptyState title={t('common.states.no_data')} description={t('drop_splitting.empty_description')} />
        }
      />
    </div>
  )
}
