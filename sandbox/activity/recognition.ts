import type { ExtractMemberRow, ExtractResult } from '@/api/records/extraction'
import { byId, seededRandom } from '../core/collections'
import type { Clan, StoredParty, StoredReport } from '../core/model'
import { soloMembers } from './guests'

// Nothing is read from the pictures. The answer goes by a file's position, and shows each case a review can meet:
//   first   a party with an uncertain row, a borrowed member, a guest and an unknown name
//   second  the same party again, less surely
//   third   no party recognised
//   further the event's other parties, while they last

type Name = Pick<ExtractMemberRow, 'matchedUserId' | 'matchConfidence' | 'rawName'>

const sure = (matchedUserId: number, rawName: string): Name => ({ matchedUserId, rawName, matchConfidence: 1 })
const unknown = (rawName: string): Name => ({ matchedUserId: null, rawName })
const mainsOf = (party?: StoredParty) =>
  party?.members.filter(({ isMain }) => isMain).map((member) => sure(member.userId, member.nickname)) ?? []

function mixedRoster(clan: Clan, party: StoredParty): Name[] {
  const own = mainsOf(party).slice(0, 6)
  return [
    ...own.map((name, slot) =>
      slot === 1 ? { ...name, rawName: `${name.rawName.slice(0, -1)}3`, matchConfidence: 0.82 } : name,
    ),
    ...mainsOf(clan.parties.find((other) => other !== party)).slice(-1),
    ...soloMembers(clan)
      .slice(-1)
      .map(({ id, nickname }) => sure(id, nickname)),
    unknown('xXShadeXx'),
  ]
}

/** `places` are the reports of the event that the caller may write. */
export function recognize(clan: Clan, places: StoredReport[], index: number): ExtractResult {
  const place = index === 2 ? undefined : places[Math.max(index - 2, 0)]
  const party = byId(clan.parties, place?.partyId)
  const strangers = ['Vael', 'Orrin', 'Kestrel', 'Nym', 'Tamsin'].map(unknown)
  const names = party ? (index < 2 ? mixedRoster(clan, party) : mainsOf(party)) : strangers
  const random = seededRandom(index + 1)

  return {
    index,
    matchedDivisionId: place?.clanEventDivisionId ?? null,
    matchedPartyId: party?.id ?? null,
    matchedPartyTitle: party?.title ?? null,
    confidence: party ? (index === 1 ? 0.78 : 0.96) : 0,
    leaderRawName: byId(clan.users, party?.partyLeaderId)?.nickname ?? null,
    partyTotals: { points: party ? names.length : null },
    members: names.map((name) => ({
      ...name,
      kills: random(0, 18),
      deaths: random(0, 8),
      pvpDamage: random(20_000, 320_000),
      pveDamage: null,
    })),
  }
}
