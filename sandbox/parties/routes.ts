/*
 * Serves the parties themselves: listing, creating, changing and deleting them, along with the
 * clan's discharge group colours. Stored parties hold their members inside, and presentParty turns
 * them into the outward form with a count instead. Creating a party or naming a leader goes
 * through seatLeader, which brings role, post and membership into line. Deleting one also clears
 * what other areas keep under its id, while its members' accounts stay in the clan.
 */
import { CharacterClass, CLAN_LEADERSHIP_ROLES, isClanLeadershipRole, UserRole } from '@tarnwick/common'
import type { DischargeGroupColors, Party, PartyInput, PartyUpdate, PartyWithMembers } from '@/api/records/party'
import { contributionsOf } from '../budget/data'
import { byId, insert, removeWhere } from '../core/collections'
import { createRoutes, found, matchesSearch, paged, requireRole } from '../core/http'
import type { Clan, StoredParty } from '../core/model'
import { partyMembers, partyOf, partySummary } from '../core/roster'
import { isoNow } from '../core/time'
import type { World } from '../core/world'
import { atlasOf } from '../locations/data'
import { spotsChanged } from '../locations/present'
import { changeRole } from '../members/changeRole'
import { leaveParty } from '../members/deletion'
import { entriesOf } from '../recruiting/data'
import { pathParty } from './access'
import { summarise } from './figures'
import { addMember } from './memberRoutes'
import { forgetSnapshots, runningReports } from './snapshots'

/**
 * The summary is spread after the stored fields, so it wins where both have the same name.
 */
function presentParty(clan: Clan, party: StoredParty): Party {
  const { members, ...fields } = party
  return { ...fields, ...partySummary(clan, party), membersCount: members.length }
}

/**
 * Counts only reports that no snapshot has closed, so these figures start again from zero after
 * each save.
 */
function withStatistics(clan: Clan, party: StoredParty): Party {
  const reports = runningReports(clan, party.id)
  const { kills, deaths, pvpDamage } = summarise(reports).totals
  const statistics = { allKills: kills, allDeaths: deaths, pvpDamage, eventCount: reports.length }
  return { ...presentParty(clan, party), statistics }
}

/** Whoever leads a party belongs to it. */
function seatLeader({ world, clan }: { world: World; clan: Clan }, party: StoredParty): void {
  const leader = found(byId(clan.users, party.partyLeaderId))
  // Looked up before anything changes, to tell whether the leader is already here, sits in another
  // party or has none.
  const current = partyOf(clan, leader.id)
  // Clan leaders keep their higher role when they lead a party; others become PL.
  if (!isClanLeadershipRole(leader.role)) changeRole({ world, clan }, leader, UserRole.PL)
  // Nobody holds both posts in one party, so a sub-leader who moves up leaves that post empty.
  if (party.partySubLeaderId === leader.id) party.partySubLeaderId = null
  if (current === party) return
  // The old place goes before the new one is added, so that the user is never listed in two
  // parties.
  if (current) leaveParty(current, leader.id)
  // A member entry needs a class, so a default fills in for a leader who has none; a class already
  // set stays.
  leader.class ??= CharacterClass.DUELIST
  addMember(clan, party, { userId: leader.id, nickname: leader.nickname, class: leader.class, isMain: true })
}

export const partyRoutes = createRoutes()

partyRoutes.get('/parties', (c) => {
  const { clan } = c.var
  // A missing order counts as 0, and ties keep their stored sequence. Statistics are worked out
  // for every match before the page is cut.
  const parties = clan.parties
    .filter((party) => matchesSearch(c, party.title, party.shortName))
    .toSorted((a, b) => (a.order ?? 0) - (b.order ?? 0))
    .map((party) => withStatistics(clan, party))
  return c.json(paged(c, parties))
})

partyRoutes.post('/parties', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { clan } = c.var
  // The body can replace order, which stands before it, but not the fields after it: a new party
  // starts active, empty and without a sub-leader. It is stored before the leader is seated.
  const party = insert(clan.parties, {
    order: null,
    ...(await c.req.json<PartyInput>()),
    partySubLeaderId: null,
    isActive: true,
    deactivatedAt: null,
    dropPointsMultiplier: 100,
    members: [],
  })
  seatLeader(c.var, party)
  return c.json(presentParty(clan, party))
})

// The pattern '/parties/:id' below fits this path too, so the fixed path is registered first; the
// same goes for the PUT.
partyRoutes.get('/parties/discharge-group-colors', (c) => c.json({ colors: c.var.clan.dischargeGroupColors }))

partyRoutes.put('/parties/discharge-group-colors', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { colors } = await c.req.json<DischargeGroupColors>()
  c.var.clan.dischargeGroupColors = colors
  return c.json({ colors })
})

partyRoutes.get('/parties/:id', (c) => {
  const party = pathParty(c)
  return c.json<PartyWithMembers>({ ...presentParty(c.var.clan, party), members: partyMembers(c.var.clan, party) })
})

partyRoutes.put('/parties/:id', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const party = pathParty(c)
  const changes = await c.req.json<PartyUpdate>()
  // Has to be read before Object.assign puts the new leader's id in place.
  const previousLeader = byId(c.var.clan.users, party.partyLeaderId)
  Object.assign(party, changes)
  // An update that doesn't mention isActive keeps the date as it is; true clears it and false
  // stamps the present time.
  if (changes.isActive !== undefined) party.deactivatedAt = changes.isActive ? null : isoNow()
  if (changes.partyLeaderId) seatLeader(c.var, party)
  // Runs after the new leader is seated. Only a PL who has lost this party steps down: a clan
  // leader keeps the role, and so does a leader named again.
  if (previousLeader?.role === UserRole.PL && previousLeader.id !== party.partyLeaderId)
    changeRole(c.var, previousLeader, UserRole.MEMBER)
  return c.json(presentParty(c.var.clan, party))
})

partyRoutes.delete('/parties/:id', (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { clan, world } = c.var
  const party = pathParty(c)
  forgetSnapshots(clan, party.id)
  removeWhere(clan.reports, (report) => report.partyId === party.id)
  removeWhere(contributionsOf(clan), (contribution) => contribution.partyId === party.id)
  removeWhere(entriesOf(clan), (post) => post.partyId === party.id)
  // Claims that have already ended stay as a record; only those still running or to come are
  // dropped.
  removeWhere(atlasOf(clan).claims, ({ partyId, end }) => partyId === party.id && end > world.now())
  removeWhere(clan.parties, (other) => other === party)
  return spotsChanged(c)
})
