import type { Party, PartyWithMembers } from '@/api/records/party'
import { createRoutes, found, matchesSearch, paged, pathRecord, type Call } from '../core/http'
import type { Clan, StoredParty } from '../core/model'
import { partyMembers, partyOf, partySummary } from '../core/roster'

/** The party a path names; "own" is the signed-in user's. */
export const pathParty = (c: Call) =>
  c.req.param('id') === 'own' ? found(partyOf(c.var.clan, c.var.user.id)) : pathRecord(c, c.var.clan.parties)

function presentParty(clan: Clan, party: StoredParty): Party {
  const { members, ...fields } = party
  return { ...fields, ...partySummary(clan, party), membersCount: members.length }
}

export const partyRoutes = createRoutes()

partyRoutes.get('/parties', (c) => {
  const { clan } = c.var
  const parties = clan.parties.filter((party) => matchesSearch(c, party.title, party.shortName))
  return c.json(
    paged(
      c,
      parties.map((party) => presentParty(clan, party)),
    ),
  )
})

partyRoutes.get('/parties/discharge-group-colors', (c) => c.json({ colors: c.var.clan.dischargeGroupColors }))

partyRoutes.get('/parties/:id', (c) => {
  const party = pathParty(c)
  return c.json<PartyWithMembers>({ ...presentParty(c.var.clan, party), members: partyMembers(c.var.clan, party) })
})

partyRoutes.get('/party-types', (c) => c.json(paged(c, c.var.clan.partyTypes)))
