import type { ClanDropReportEvent } from '@/api/records/dropSplit'
import { currentDate } from '@/utils/dates'

export const EVENT_COLUMN_WIDTH = 70
export const MIN_EVENT_COLUMNS = 7

/** What an event column stands for; "empty" only fills the table's width. */
export interface EventColumnEntry extends ClanDropReportEvent {
  eventType: 'clan' | 'party' | 'empty'
}

export const asClanEntry = (event: ClanDropReportEvent): EventColumnEntry => ({ ...event, eventType: 'clan' })

/** How many event columns fill a table area beside `staticWidth`. An area not measured yet has the width 0. */
export function eventColumnCount(areaWidth: number, staticWidth: number): number {
  return Math.max(MIN_EVENT_COLUMNS, Math.ceil((areaWidth - staticWidth) / EVENT_COLUMN_WIDTH))
}

/** The placeholders that bring `eventCount` columns up to `columnCount`. */
export function placeholderEntries(
  eventCount: number,
  columnCount: number,
): (EventColumnEntry & { eventType: 'empty' })[] {
  const date = currentDate().toISOString()
  return Array.from({ length: Math.max(columnCount - eventCount, 0) }, (_, index) => ({
    id: -index - 1,
    date,
    type: 'empty',
    eventType: 'empty',
  }))
}
