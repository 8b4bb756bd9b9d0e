/*
 * Manages the divisions of a clan's events, the parties placed in them and the skill counts of
 * those parties. A placement has no record of its own: a party is in a division when a report
 * links the two. Adding a party therefore creates a pending report, and taking it out deletes the
 * report with its figures. A party may be in only one division of an event, which the routes check
 * before they change anything.
 */
import { CLAN_LEADERSHIP_ROLES, ClanSkillType, ErrorCode, LEADERSHIP_ROLES } from '@tarnwick/common'
import type { ClanEventDivision, DivisionInput, DivisionPartySkillCounts, SkillCountsInput } from '@/api/records/event'
import type { PartySummary } from '@/api/records/party'
import { isLocked } from '../activity/present'
import { byId, insert, removeWhere } from '../core/collections'
import { type Call, createRoutes, done, found, pathRecord, refuse, requireRole } from '../core/http'
import type { Clan, StoredDivision } from '../core/model'
import { placeParty } from '../core/reports'
import { partySummary } from '../core/roster'
import { divisionsOf, presentDivision, presentEvent, reportsIn } from './present'

/**
 * The division's reports go with it, since a report reaches its event only through its division.
 */
export function removeDivision(clan: Clan, { id }: StoredDivision): void {
  removeWhere(clan.reports, (report) => report.clanEventDivisionId === id)
  removeWhere(clan.divisions, (division) => division.id === id)
}

/**
 * The excepted division is passed over, so that editing a division doesn't count its own parties
 * as taken.
 */
function placedPartyIds(clan: Clan, eventId: number, exceptDivisionId?: number): number[] {
  return divisionsOf(clan, eventId)
    .filter((division) => division.id !== exceptDivisionId)
    .flatMap((division) => reportsIn(clan, division).map((report) => report.partyId))
}

/**
 * One party already placed refuses the whole request, so none of the list is added.
 */
function requireUnplaced(clan: Clan, partyIds: number[], eventId: number, exceptDivisionId?: number): void {
  const placed = placedPartyIds(clan, eventId, exceptDivisionId)
  if (partyIds.some((id) => placed.includes(id))) refuse(409, ErrorCode.PARTY_ALREADY_IN_EVENT)
}

/**
 * Finds the report by division and party together, so a party that isn't placed in this division
 * has none.
 */
function pathReport(c: Call) {
  const reports = reportsIn(c.var.clan, pathRecord(c, c.var.clan.divisions))
  return found(reports.find((report) => report.partyId === Number(c.req.param('partyId'))))
}

export const divisionRoutes = createRoutes()

divisionRoutes.get('/clan-events/:id/availability', (c) => {
  const { clan } = c.var
  // Without a divisionId the number is NaN, which equals no id, so no division is passed over.
  const placed = placedPartyIds(clan, pathRecord(c, clan.events).id, Number(c.req.query('divisionId')))
  // A party counts as inactive only when isActive is false. A missing value leaves it available.
  const free = clan.parties.filter((party) => party.isActive !== false && !placed.includes(party.id))
  return c.json<PartySummary[]>(free.map((party) => partySummary(clan, party)))
})

divisionRoutes.get('/clan-event-divisions/:id', (c) => {
  const { clan } = c.var
  const division = pathRecord(c, clan.divisions)
  const clanEvent = presentEvent(clan, found(byId(clan.events, division.clanEventId)))
  return c.json<ClanEventDivision>({ ...presentDivision(c, division), clanEvent })
})

divisionRoutes.post('/clan-event-divisions', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { clan } = c.var
  const { clanEventId, division: tier, partyIds } = await c.req.json<DivisionInput>()
  // Checked before the insert, so a refusal leaves no empty division behind.
  requireUnplaced(clan, partyIds, found(byId(clan.events, clanEventId)).id)
  const division = insert(clan.divisions, { clanEventId, division: tier })
  for (const partyId of partyIds) placeParty(clan, division.id, partyId)
  return c.json(presentDivision(c, division), 201)
})

divisionRoutes.put('/clan-event-divisions/:id', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { clan } = c.var
  const division = pathRecord(c, clan.divisions)
  const { partyIds } = await c.req.json<DivisionInput>()
  requireUnplaced(clan, partyIds, division.clanEventId, division.id)
  // Only the parties dropped from the list lose their reports. If the division holds 1 and 2 and
  // the request names 2 and 3, the report of 1 is deleted, that of 2 keeps its figures, and 3 gets
  // a new pending one.
  removeWhere(
    clan.reports,
    (report) => report.clanEventDivisionId === division.id && !partyIds.includes(report.partyId),
  )
  // Read after the removal. Placing a kept party again would give it a second report.
  const kept = reportsIn(clan, division).map((report) => report.partyId)
  for (const partyId of partyIds) if (!kept.includes(partyId)) placeParty(clan, division.id, partyId)
  return c.json(presentDivision(c, division))
})

divisionRoutes.post('/clan-event-divisions/:id/parties', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { clan } = c.var
  const division = pathRecord(c, clan.divisions)
  const { partyIds } = await c.req.json<DivisionInput>()
  const event = found(byId(clan.events, division.clanEventId))
  if (isLocked(clan, event)) refuse(409, ErrorCode.CLAN_EVENT_PERIOD_PUBLISHED)
  // No division is excepted here, so a party already in this same division is refused as well.
  requireUnplaced(clan, partyIds, event.id)
  for (const partyId of partyIds) placeParty(clan, division.id, partyId)
  return c.json(presentDivision(c, division))
})

divisionRoutes.delete('/clan-event-divisions/:id', (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  removeDivision(c.var.clan, pathRecord(c, c.var.clan.divisions))
  return done(c)
})

divisionRoutes.get('/clan-event-divisions/:id/party/:partyId', (c) => {
  const { skills } = pathReport(c)
  // Lists each skill type, with 0 for those the report has no entry for, so the client gets a full
  // set.
  return c.json<DivisionPartySkillCounts>({
    skills: Object.values(ClanSkillType).map((type) => ({ type, count: skills[type]?.count ?? 0 })),
  })
})

divisionRoutes.put('/clan-event-divisions/:id/party/:partyId', async (c) => {
  requireRole(c, LEADERSHIP_ROLES)
  const { skills } = pathReport(c)
  const counts = await c.req.json<SkillCountsInput>()
  for (const type of Object.values(ClanSkillType)) {
    const count = counts[type]
    // A type missing from the request keeps its entry. Lowering the count cuts the later use
    // times: from 3 to 2 keeps the first two. Raising it adds none, so usedAt may be shorter than
    // count.
    if (count !== undefined) skills[type] = { count, usedAt: skills[type]?.usedAt.slice(0, count) ?? [] }
  }
  return done(c)
})
