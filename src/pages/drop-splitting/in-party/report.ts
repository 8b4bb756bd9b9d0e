import type {
  InPartyDropReport,
  InPartyDropSplitConfig,
  InPartyMemberDrop,
  InPartyReportEvent,
} from '@/api/records/partySplit'
import { eventColumnCount, placeholderEntries } from '../shared/eventEntries'

const PARTY_TABLE_FIXED_WIDTH = 760
const PARTY_TABLE_BOOST_WIDTH = 120

/** Decimal columns may arrive as text, and an emptied field holds nothing. */
export const numberOrZero = (value: number | string | null | undefined) => Number(value) || 0

export const findEvent = ({ eventsList }: InPartyDropReport, { id, eventType }: InPartyReportEvent) =>
  eventsList?.find((event) => event.id === id && event.eventType === eventType)

export function attendanceAt(member: InPartyMemberDrop, event: InPartyReportEvent) {
  return member.attendanceDetails?.find(
    ({ eventId, eventType }) => eventId === event.id && eventType === event.eventType,
  )
}

export function isBoostTracked(config: InPartyDropSplitConfig | null | undefined): boolean {
  return Boolean(config?.mainMembers?.isToTrackBoostScore || config?.additionalMembers?.isToTrackBoostScore)
}

export function mainMembersFirst(members: readonly InPartyMemberDrop[]): InPartyMemberDrop[] {
  return [...members.filter(({ isMain }) => isMain), ...members.filter(({ isMain }) => !isMain)]
}

/** Whether the additional members begin right below this row. */
export function endsMainMembers(rows: readonly InPartyMemberDrop[], index: number): boolean {
  const [row, next] = rows.slice(index)
  return Boolean(row?.isMain && next && !next.isMain)
}

/** One option per type, with the picture of its first event. */
export function eventTypeOptions(events: readonly InPartyReportEvent[]) {
  return events
    .filter(({ type }, index) => type && events.findIndex((other) => other.type === type) === index)
    .map(({ type, logoUrl, imageUrl }) => ({
      value: type,
      label: type,
      avatar: { src: logoUrl || imageUrl, text: type },
    }))
}

/** The events, followed by the placeholders that fill the table's width. */
export function withPlaceholders(
  events: readonly InPartyReportEvent[],
  areaWidth: number,
  boostTracked: boolean,
): InPartyReportEvent[] {
  const summaryWidth = PARTY_TABLE_FIXED_WIDTH - (boostTracked ? 0 : PARTY_TABLE_BOOST_WIDTH)
  return [...events, ...placeholderEntries(events.length, eventColumnCount(areaWidth, summaryWidth))]
}
