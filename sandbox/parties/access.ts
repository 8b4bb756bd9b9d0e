import { ErrorCode, isClanLeadershipRole, UserRole } from '@tarnwick/common'
import { found, pathRecord, refuse, type Call } from '../core/http'
import type { StoredParty } from '../core/model'
import { partyOf } from '../core/roster'

/** The party a path names; "own" is the signed-in user's. */
export const pathParty = (c: Call) =>
  c.req.param('id') === 'own' ? found(partyOf(c.var.clan, c.var.user.id)) : pathRecord(c, c.var.clan.parties)

/** The clan's leadership keeps every party; a leader and a sub-leader keep their own. */
export function requireEditor(c: Call, party: StoredParty | undefined): void {
  const { clan, user } = c.var
  const leadsIt = user.role !== UserRole.MEMBER && party !== undefined && partyOf(clan, user.id) === party
  if (!isClanLeadershipRole(user.role) && !leadsIt) refuse(403, ErrorCode.FORBIDDEN)
}

export function editedParty(c: Call): StoredParty {
  const party = pathParty(c)
  requireEditor(c, party)
  return party
}

/** Nothing for a caller who is in no party. */
export const ownPartyId = (c: Call) => partyOf(c.var.clan, c.var.user.id)?.id
