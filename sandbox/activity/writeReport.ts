/*
 * Applies one submitted form to a stored activity report, changing the report in place. It refuses
 * a locked period or a caller who may not edit, then rebuilds the guest list and checks new guests
 * before the first write. Figures, member rows, screenshot and status follow, and a part that was
 * not sent leaves its field alone. The status comes last, so a report is filed or approved with
 * its new contents.
 */
import { ActivityReportStatus, ActivityReviewAction, ErrorCode, isClanLeadershipRole } from '@tarnwick/common'
import type { BorrowedMemberInput, MemberActivityInput } from '@/api/records/activity'
import { sumBy } from '../core/collections'
import { type Call, found, refuse } from '../core/http'
import type { StoredReport } from '../core/model'
import { eventOfReport } from '../core/reports'
import { storeUpload } from '../core/uploads'
import { checkGuest } from './guests'
import { isLocked, presentReport } from './present'

type Parts = Partial<Record<string, string | File>>

const FIGURES = ['kills', 'deaths', 'pvpDamage', 'pveDamage'] as const

/**
 * Gives undefined for a part that is absent or a file, so a caller can tell "not sent" from an
 * empty list.
 */
const listOf = <Item>(part: Parts[string]) => (typeof part === 'string' ? (JSON.parse(part) as Item[]) : undefined)

/**
 * Ids come from the position and replace an id the item already had: report 7 gives 700, 701, 702.
 * They stay distinct between reports for up to 100 items each.
 */
const withIds = <Item>(report: StoredReport, items: Item[]) =>
  items.map((item, index) => ({ ...item, id: report.id * 100 + index }))

function borrowedAfter(report: StoredReport, parts: Parts): BorrowedMemberInput[] {
  const saved = report.borrowedMembers
  const entries = [
    ...(listOf<BorrowedMemberInput>(parts.borrowedMembers) ?? saved),
    ...saved.filter(({ sourcePartyId }) => parts.keepSavedGuests && sourcePartyId === null),
    ...(listOf<number>(parts.soloGuestIds) ?? []).map((userId) => ({ userId, sourcePartyId: null })),
  ]
  // The last entry for a user wins. If user 5 is in the borrowed list and in soloGuestIds, the
  // solo entry stays, with a null sourcePartyId.
  return [...new Map(entries.map((entry) => [entry.userId, entry])).values()]
}

/** Stores the parts that were sent. A party's `POSITIVE` files the report; the leadership's approves it. */
export async function writeReport(c: Call, report: StoredReport): Promise<void> {
  const { clan, user, world } = c.var
  const parts: Parts = await c.req.parseBody()
  const isLeadership = isClanLeadershipRole(user.role)
  const isRejection = parts.action === ActivityReviewAction.NEGATIVE
  if (isLocked(clan, found(eventOfReport(clan, report)))) refuse(409, ErrorCode.CLAN_EVENT_PERIOD_PUBLISHED)
  if (!presentReport(clan, report, user).isEditable || (isRejection && !isLeadership)) refuse(403, ErrorCode.FORBIDDEN)

  const borrowed = borrowedAfter(report, parts)
  for (const entry of borrowed) {
    // An entry saved by an earlier write carries the id that withIds gave it, so a guest accepted
    // before is not checked again.
    if (entry.sourcePartyId === null && !('id' in entry)) checkGuest(clan, report, entry.userId)
  }
  report.borrowedMembers = withIds(report, borrowed)

  // A bonus or penalty sent by somebody outside the leadership is skipped without an error.
  for (const name of [...FIGURES, 'points', ...(isLeadership ? (['bonus', 'penalty'] as const) : [])] as const) {
    if (parts[name] !== undefined) report[name] = Number(parts[name])
  }
  const rows = listOf<MemberActivityInput>(parts.memberActivities)
  if (rows) report.memberActivities = withIds(report, rows)
  // Totals from the rows replace the figures set in the loop above: rows with 3 and 4 kills give
  // 7, whatever "kills" said. An empty list clears the rows but keeps the figures.
  if (rows?.length) for (const figure of FIGURES) report[figure] = sumBy(rows, (row) => row[figure])

  const { excludeFromStats, screenshot, action } = parts
  // The text "false" is truthy, so it gets past the test and switches the flag off.
  if (excludeFromStats) report.excludeFromStats = excludeFromStats === 'true'
  if (screenshot) report.screenshot = typeof screenshot === 'string' ? screenshot : await storeUpload(world, screenshot)
  // A rejection by anyone but the leadership was already refused above, so the role needs no
  // second test here.
  if (isRejection) report.status = ActivityReportStatus.REJECTED
  else if (action) report.status = isLeadership ? ActivityReportStatus.APPROVED : ActivityReportStatus.FILLED
}
