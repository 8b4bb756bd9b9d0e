/*
 * Decides which clan members are free to be guests, and refuses a guest who is not, or whom
 * another report of the same division has already borrowed.
 */
import { ErrorCode, isClanLeadershipRole, UserStatus } from '@tarnwick/common'
import { refuse } from '../core/http'
import type { Clan, StoredReport } from '../core/model'
import { partyOf } from '../core/roster'

/** The members who may stand as a party's guest. */
export const soloMembers = (clan: Clan) =>
  clan.users.filter(
    (user) => user.status === UserStatus.ACTIVE && !isClanLeadershipRole(user.role) && !partyOf(clan, user.id),
  )

export function checkGuest(clan: Clan, report: StoredReport, userId: number): void {
  if (!soloMembers(clan).some(({ id }) => id === userId)) refuse(400, ErrorCode.SOLO_GUEST_NOT_SOLO)
  // The report being checked is skipped by identity, so saving it again with the same guest is no
  // conflict.
  const isTaken = clan.reports.some(
    (other) =>
      other !== report &&
      other.clanEventDivisionId === report.clanEventDivisionId &&
      other.borrowedMembers.some((entry) => entry.userId === userId),
  )
  if (isTaken) refuse(409, ErrorCode.SOLO_GUEST_TAKEN)
}
