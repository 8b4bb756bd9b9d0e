import { useQuery } from '@tanstack/react-query'
import type { DropSplitFilterValue } from '@/api/records/dropSplit'
import type { PartyPeriod } from '@/api/records/partySplit'
import { toDay, toIsoDate } from '@/utils/dates'
import { hasRange } from '../shared/filters'
import { useKept } from '../shared/useKept'
import { partyReportQuery } from './queries'

/**
 * The report behind the page's forms. Several people lead a party, so each opening of a form reads it again. With a
 * shared period on screen it is that of the same days as they are now: their events can still be edited.
 */
export function useEditedReport(shown: DropSplitFilterValue, period: PartyPeriod | undefined, isEditing: boolean) {
  const range = period && {
    startDate: toIsoDate(toDay(period.startDate)),
    endDate: toIsoDate(toDay(period.endDate)),
  }
  const filters = { ...shown, ...range }
  const { data } = useQuery({ ...partyReportQuery(filters), enabled: isEditing && hasRange(filters) })
  return { filters, report: useKept(hasRange(filters) ? data : undefined, isEditing) }
}
