/*
 * Converts attendance from the report into form values and back into the update that is sent.
 * `complete` runs in both directions, so rows have all four fields whichever way they go.
 */
import type {
  InPartyAttendanceEntry,
  InPartyAttendanceUpdate,
  InPartyMemberDrop,
  InPartyReportEvent,
  MemberAttendance,
} from '@/api/records/partySplit'
import { attendanceAt, numberOrZero } from '../report'

export interface AttendanceValues {
  /** By user id. An emptied number field holds nothing. */
  members: Record<string, Partial<MemberAttendance>>
}

/**
 * The default argument covers a missing entry: it becomes absent, not in time, with bonus and
 * penalty from `numberOrZero`.
 */
const complete = ({ present, inTime, bonus, penalty }: Partial<InPartyAttendanceEntry> = {}): MemberAttendance => ({
  present: present ?? false,
  inTime: inTime ?? false,
  bonus: numberOrZero(bonus),
  penalty: numberOrZero(penalty),
})

export function attendanceValues(members: readonly InPartyMemberDrop[], event?: InPartyReportEvent): AttendanceValues {
  // Without an event each member gets that blank entry.
  const rows = members.map((member) => [member.userId, complete(event && attendanceAt(member, event))] as const)
  return { members: Object.fromEntries(rows) }
}

export function attendanceUpdate(event: InPartyReportEvent, { members }: AttendanceValues): InPartyAttendanceUpdate {
  // Fills the rows again, since a number field may have been emptied during editing.
  const rows = Object.entries(members).map(([userId, row]) => [userId, complete(row)] as const)
  return { eventId: event.id, eventType: event.eventType, members: Object.fromEntries(rows) }
}
