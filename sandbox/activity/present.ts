/*
 * Turns a stored report into the record that the API returns, by joining the event, party, types
 * and characters it refers to by id. Two parts reach beyond those joins: lent members come from a
 * search through the clan's reports, and the editable flag depends on the viewer and on the locks
 * that other features add to `reportLocks`.
 */
import { ActivityReportStatus, isClanLeadershipRole } from '@tarnwick/common'
import type { LentMember, PartyActivity } from '@/api/records/activity'
import { byId } from '../core/collections'
import { found } from '../core/http'
import type { Clan, StoredEvent, StoredReport, StoredUser } from '../core/model'
import { eventOfReport } from '../core/reports'
import { partyMembers, partyOf } from '../core/roster'

/** Other features' reasons to close an event's reports for good, such as a published period. */
export const reportLocks: ((clan: Clan, event: StoredEvent) => boolean)[] = []

/**
 * One lock that answers true is enough; with none registered, nothing is locked.
 */
export const isLocked = (clan: Clan, event: StoredEvent) => reportLocks.some((locks) => locks(clan, event))

function characterOf(clan: Clan, userId: number | null) {
  const user = byId(clan.users, userId)
  return user && { nickname: user.nickname, class: user.class }
}

function titleOf(clan: Clan, partyId: number | null) {
  const party = byId(clan.parties, partyId)
  return party && { title: party.title }
}

/** A member is lent when another party's report of the same event has borrowed them. */
export function lentMembersOf(clan: Clan, report: StoredReport): LentMember[] {
  // Events are compared by identity below. For a report of party 3, an entry with `sourcePartyId`
  // 3 in party 5's report of the same event gives one row, with party 5 as its target and the
  // status of party 5's report.
  const event = eventOfReport(clan, report)
  return clan.reports.flatMap((other) =>
    other.borrowedMembers
      .filter(({ sourcePartyId }) => sourcePartyId === report.partyId && eventOfReport(clan, other) === event)
      .map(({ id, userId }) => ({
        id,
        user: characterOf(clan, userId),
        targetParty: titleOf(clan, other.partyId),
        activityStatus: other.status,
      })),
  )
}

/**
 * A lock comes first and binds leaders too. Without a viewer only the lock counts. Other members
 * may edit just their own party's report, and only until it is approved; someone in no party
 * matches no report.
 */
function isEditable(clan: Clan, report: StoredReport, event: StoredEvent, viewer: StoredUser | undefined): boolean {
  if (isLocked(clan, event)) return false
  if (!viewer || isClanLeadershipRole(viewer.role)) return true
  return partyOf(clan, viewer.id)?.id === report.partyId && report.status !== ActivityReportStatus.APPROVED
}

export function presentReport(clan: Clan, report: StoredReport, viewer?: StoredUser): PartyActivity {
  // Taken out here so that the spread below does not carry `skills` into the answer.
  const { skills: _skills, ...fields } = report
  const event = found(eventOfReport(clan, report))
  const party = found(byId(clan.parties, report.partyId))
  // Unlike the event and the party, the type may be missing; its title and icon are then
  // undefined.
  const partyType = byId(clan.partyTypes, party.partyTypeId)
  return {
    ...fields,
    title: event.title,
    date: event.date,
    type: byId(clan.eventTypes, event.clanEventTypeId),
    partyTitle: party.title,
    partyTypeTitle: partyType?.title,
    partyTypeIcon: partyType?.icon,
    isEditable: isEditable(clan, report, event, viewer),
    partyMembers: partyMembers(clan, party),
    memberActivities: report.memberActivities.map((row) => ({ ...row, user: characterOf(clan, row.userId) })),
    borrowedMembers: report.borrowedMembers.map((entry) => ({
      ...entry,
      user: characterOf(clan, entry.userId),
      sourceParty: titleOf(clan, entry.sourcePartyId),
    })),
    lentMembers: lentMembersOf(clan, report),
  }
}
