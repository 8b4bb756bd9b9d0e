import { sumBy } from '../core/collections'
import type { Clan, StoredParty } from '../core/model'
import { boostDataOf } from './data'
import { activeSchema, askedAttributes } from './model'
import { totalsOf } from './scoring'

/** By the checklist of the party `ownerId`, or by the clan's when that is null. */
export function memberBoost(clan: Clan, member: StoredParty['members'][number], ownerId: number | null) {
  const data = boostDataOf(clan)
  const schema = activeSchema(data, ownerId)
  // A clan that checks nothing holds nobody's share back.
  if (!schema && ownerId === null) return { points: 0, score: 100 }
  return totalsOf(askedAttributes(schema), data.answers[member.userId] ?? {}, member.class)
}

/** The average over the main characters. */
export function partyBoostScore(clan: Clan, party: StoredParty, ownerId: number | null): number {
  const mains = party.members.filter(({ isMain }) => isMain)
  return Math.round(sumBy(mains, (member) => memberBoost(clan, member, ownerId).score) / (mains.length || 1))
}
