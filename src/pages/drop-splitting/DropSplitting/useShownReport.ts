import { useQuery } from '@tanstack/react-query'
import { SplitMethod } from '@tarnwick/common'
import { useMemo } from 'react'
import type { ClanEventPeriod, DropSplitFilterValue } from '@/api/records/dropSplit'
import { columnSettingsQuery, explanationQuery, reportQuery, splitSettingsQuery } from '../queries'
import { hasRange } from '../shared/filters'
import { shownDropType } from '../shared/periods'
import { useKept } from '../shared/useKept'

/** What the page shows: the chosen period as it was stored, else the live split of the filters. */
export function useShownReport(
  method: SplitMethod,
  filters: DropSplitFilterValue,
  period: ClanEventPeriod | undefined,
) {
  const isNew = method === SplitMethod.NEW
  // Without a range nothing is asked, and the answer kept from the range before must not be shown.
  const isLive = !period && hasRange(filters)
  const live = useQuery(reportQuery(filters, method))
  // While other figures are on their way, those on screen are still the ones read last.
  const readAt = useKept(live.dataUpdatedAt || undefined) ?? 0
  const livePreview = useQuery({ ...explanationQuery(filters), enabled: isNew && isLive }).data
  const settings = useQuery({ ...splitSettingsQuery, enabled: isNew }).data
  const columnSettings = useQuery({ ...columnSettingsQuery, enabled: !isNew }).data

  const explanation = useMemo(() => {
    if (!isNew) return undefined
    if (!period) return isLive && livePreview && settings ? { preview: livePreview, settings } : undefined
    const stored = period.report?.explanation
    return stored ? { settings: stored.settings, preview: { ...stored.preview, report: period.report } } : undefined
  }, [isNew, isLive, period, livePreview, settings])

  return {
    report: isLive ? live.data : period?.report,
    isLoading: isLive && live.isLoading,
    readAt,
    dropType: shownDropType(period, filters),
    explanation,
    classBonuses: (isNew ? settings : columnSettings)?.classBonuses ?? {},
    settings: isNew ? settings : undefined,
    columnSettings,
  }
}
