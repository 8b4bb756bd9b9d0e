import { ErrorCode, UserRole } from '@tarnwick/common'
import { removeWhere } from '../core/collections'
import type { Clan, StoredParty, StoredUser } from '../core/model'

type BudgetCheck = (clan: Clan, user: StoredUser) => boolean

/** The budget's routes add their check here, so that deleting a member need not know how budgets are kept. */
export const budgetRecordChecks: BudgetCheck[] = []

/** The code with which the server refuses to delete this user, if it does. `actor` is whoever asks. */
export function deletionRefusal(clan: Clan, user: StoredUser, actor?: StoredUser): ErrorCode | undefined {
  const isOnlyLeader = clan.users.every((other) => (other.role === UserRole.CL) === (other === user))
  if (user === actor) return ErrorCode.USER_CANNOT_DELETE_SELF
  if (isOnlyLeader) return ErrorCode.USER_LAST_CLAN_LEADER
  if (clan.parties.some((party) => party.partyLeaderId === user.id)) return ErrorCode.USER_IS_PARTY_LEADER
  if (budgetRecordChecks.some((hasRecords) => hasRecords(clan, user))) return ErrorCode.USER_HAS_BUDGET_RECORDS
  return undefined
}

export function leaveParty(party: StoredParty, userId: number): void {
  removeWhere(party.members, (member) => member.userId === userId)
  if (party.partySubLeaderId === userId) party.partySubLeaderId = null
}

/** Removes the account and its place in a party. Ask `deletionRefusal` first. */
export function removeUser(clan: Clan, user: StoredUser): void {
  for (const party of clan.parties) leaveParty(party, user.id)
  removeWhere(clan.users, (other) => other === user)
}
