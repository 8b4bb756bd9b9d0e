/*
 * Draws the report as a split table whose event columns are fitted to the measured width. The
 * width goes into `eventEntries`, which pads the events with placeholders;
 * `useDropSplittingColumns` turns these, and flags worked out from the rows, into columns for
 * `SplitTable`.
 */
import { memo, useRef } from 'react'
import type { ClanDropReport, DropType, SplitExplanation } from '@/api/records/dropSplit'
import { useElementWidth } from '@/hooks/useElementWidth'
import type { EventDetailsTarget } from '../event-details/EventDetailsModal'
import { PartyCalc } from '../explanation/PartyCalc'
import { SplitTable } from '../shared/SplitTable'
import { eventEntries } from './figures'
import type { BonusPicker } from './useBonusPicker'
import { useDropSplittingColumns } from './useDropSplittingColumns'

interface ReportTableProps {
  report: ClanDropReport
  dropType: DropType
  explanation?: SplitExplanation
  extras?: BonusPicker
  canEditMultiplier: boolean
  /** When the report was last read. */
  readAt: number
  /**
   * Should keep its identity between renders, as should `extras`: `memo` compares props shallowly,
   * so a new function each time would draw the table again.
   */
  onOpenDetails: (target: EventDetailsTarget) => void
}

/** Memoised: the page around it is drawn again as the amount is typed, well before there is a new report. */
export const ReportTable = memo(function ReportTable({
  report,
  explanation,
  onOpenDetails,
  ...options
}: ReportTableProps) {
  const areaRef = useRef<HTMLDivElement>(null)
  const areaWidth = useElementWidth(areaRef)
  // One row with extra points is enough to show that column for the whole table. An `extraPoints`
  // of 0 does not count, but a `damageMultiplier` of 0 does, since it is compared with null.
  // Without an explanation `renderFinalPoints` is undefined and the hook falls back to plain text.
  const { columns, visibleStaticColumnsCount } = useDropSplittingColumns({
    ...options,
    goldPerPoint: report.goldPerPoint ?? 0,
    eventsList: eventEntries(report, areaWidth),
    hiddenColumns: report.hiddenColumns ?? [],
    showExtraPoints: report.data.some((row) => row.extraPoints),
    showDamageMultiplier: report.data.some((row) => row.damageMultiplier != null),
    renderFinalPoints:
      explanation &&
      ((row, text) => (
        <PartyCalc {...explanation} partyId={row.id}>
          {text}
        </PartyCalc>
      )),
    onEventScoreClick: onOpenDetails,
  })

  return (
    <div ref={areaRef}>
      <SplitTable columns={columns} staticColumnsCount={visibleStaticColumnsCount} data={report.data} rowKey="id" />
    </div>
  )
})
