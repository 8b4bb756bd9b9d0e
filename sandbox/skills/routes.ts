/*
 * Serves clan skills, the party and personal timers, and the use of skill charges during events.
 * The two kinds of timer share their listing, use, reset, edit and delete routes through
 * serveTimers, which gets each kind's owner and permissions as callbacks. Charges are separate:
 * those routes find a party's report and leave the counting to sandbox/skills/charges.ts. Changes
 * go into the stored records directly.
 */
import {
  CLAN_LEADERSHIP_ROLES,
  ClanSkillType,
  ErrorCode,
  isSkillVisibleTo,
  LEADERSHIP_ROLES,
  SocketEvent,
} from '@tarnwick/common'
import type { ClanSkillInput, PartySkillInput, PersonalSkill, PersonalSkillInput } from '@/api/records/skill'
import { insert, removeWhere } from '../core/collections'
import { createRoutes, done, found, pathRecord, refuse, requireRole, type Call } from '../core/http'
import { ownPartyId } from '../parties/access'
import { returnCharge, spendCharge } from './charges'
import { clanSkillsOf, partySkillsOf, personalSkillsOf, type Owned } from './data'

export const skillRoutes = createRoutes()

/**
 * Sorts a copy, so that listing never reorders the stored skills.
 */
const inOrder = <Skill extends { order: number }>(skills: Skill[]) => ({
  data: skills.toSorted((a, b) => a.order - b.order),
})

skillRoutes.get('/skills', (c) => c.json(inOrder(clanSkillsOf(c.var.clan))))

skillRoutes.post('/skills', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const skills = clanSkillsOf(c.var.clan)
  // A new skill gets the first type the clan does not use yet, whatever the input says. Once every
  // type is taken it becomes LONG_COOLDOWN.
  const freeType = Object.values(ClanSkillType).find((type) => !skills.some((skill) => skill.type === type))
  const input = await c.req.json<ClanSkillInput>()
  return c.json(insert(skills, { ...input, type: freeType ?? ClanSkillType.LONG_COOLDOWN }))
})

skillRoutes.put('/skills/:id', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  return c.json(Object.assign(pathRecord(c, clanSkillsOf(c.var.clan)), await c.req.json<ClanSkillInput>()))
})

skillRoutes.delete('/skills/:id', (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const target = pathRecord(c, clanSkillsOf(c.var.clan))
  removeWhere(clanSkillsOf(c.var.clan), (skill) => skill === target)
  return done(c)
})

/**
 * A check that is left out allows the action. Personal timers need none, since the owner filter
 * already limits users to their own.
 */
interface TimerList<Skill> {
  all: (c: Call) => Owned<Skill>[]
  /**
   * Undefined when the caller has no owner of this kind, such as a user without a party.
   */
  ownerId: (c: Call) => number | undefined
  mayUse?: (c: Call, skill: Skill) => boolean
  checkMayEdit?: (c: Call) => void
  /** Tells everybody who sees these timers that one has started or ended. */
  announceUse?: (c: Call) => void
}

/** Party and personal skills are the same resource under different owners. Creating one differs in its fields. */
function serveTimers<Skill extends PersonalSkill>(path: string, list: TimerList<Skill>): void {
  // Every route looks ids up in this filtered list, so another owner's timer cannot be reached by
  // guessing its id. An undefined owner matches nothing and gives an empty list.
  const own = (c: Call) => list.all(c).filter((skill) => skill.ownerId === list.ownerId(c))

  function setLastUse(c: Call, lastUsedAt: string | null) {
    const skill = pathRecord(c, own(c))
    if (list.mayUse && !list.mayUse(c, skill)) refuse(403, ErrorCode.FORBIDDEN)
    // The filter copies the list but not the records, so this changes the stored timer. It comes
    // before the announcement, so that clients who fetch again on hearing it see the new state.
    skill.lastUsedAt = lastUsedAt
    list.announceUse?.(c)
    return done(c)
  }

  skillRoutes.get(path, (c) => c.json<unknown>(inOrder(own(c))))
  // The world's clock is used rather than the system's, as it is for charges.
  skillRoutes.post(`${path}/:id/use`, (c) => setLastUse(c, new Date(c.var.world.now()).toISOString()))
  skillRoutes.post(`${path}/:id/reset`, (c) => setLastUse(c, null))

  skillRoutes.put(`${path}/:id`, async (c) => {
    list.checkMayEdit?.(c)
    // The null goes first: input without a picture clears the old one, and input with a picture
    // overrides the null.
    Object.assign(pathRecord(c, own(c)), { imageUrl: null }, await c.req.json<PersonalSkillInput>())
    return done(c)
  })

  skillRoutes.delete(`${path}/:id`, (c) => {
    list.checkMayEdit?.(c)
    const target = pathRecord(c, own(c))
    // Removal has to work on the full list, because own returns a fresh array and taking the skill
    // out of that would change nothing stored.
    removeWhere(list.all(c), (skill) => skill === target)
    return done(c)
  })
}

serveTimers('/personal-skills', { all: (c) => personalSkillsOf(c.var.clan), ownerId: (c) => c.var.user.id })

skillRoutes.post('/personal-skills', async (c) => {
  const input = await c.req.json<PersonalSkillInput>()
  // The last two fields follow the input so that a request can neither choose another owner nor
  // start with the timer running.
  return c.json(insert(personalSkillsOf(c.var.clan), { ...input, lastUsedAt: null, ownerId: c.var.user.id }))
})

// Any member who can see a party skill may start or reset it, but editing and deleting need a
// leadership role. Each start or reset is pushed to the whole party.
serveTimers('/party-skills', {
  all: (c) => partySkillsOf(c.var.clan),
  ownerId: ownPartyId,
  mayUse: (c, skill) => isSkillVisibleTo(skill, c.var.user),
  checkMayEdit: (c) => requireRole(c, LEADERSHIP_ROLES),
  announceUse: (c) => c.var.world.realtime.push({ clan: c.var.clan, partyId: ownPartyId(c) }, SocketEvent.USE_SKILL),
})

skillRoutes.post('/party-skills', async (c) => {
  requireRole(c, LEADERSHIP_ROLES)
  const input = await c.req.json<PartySkillInput>()
  // The party comes from the caller, never from the request, and found covers a caller who has
  // none.
  return c.json(insert(partySkillsOf(c.var.clan), { ...input, lastUsedAt: null, ownerId: found(ownPartyId(c)) }))
})

/**
 * Shared by use and refresh. Path values are text and are turned into numbers to match; something
 * that is not a number becomes NaN, which equals no id.
 */
async function readChargeRequest(c: Call) {
  const { id, partyId } = c.req.param()
  const report = found(
    c.var.clan.reports.find((entry) => entry.clanEventDivisionId === Number(id) && entry.partyId === Number(partyId)),
  )
  const isOwnParty = report.partyId === ownPartyId(c)
  // Members act for their own party whatever their role; acting on another party's report takes
  // clan leadership.
  if (!isOwnParty) requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { type } = await c.req.json<{ type: ClanSkillType }>()
  return { report, isOwnParty, type }
}

skillRoutes.put('/clan-event-divisions/:id/party/:partyId/use', async (c) => {
  const { world, clan } = c.var
  const { report, isOwnParty, type } = await readChargeRequest(c)
  // The clan's command cannot cast for another party; it can only ask.
  if (!isOwnParty) world.realtime.push({ clan, partyId: report.partyId }, SocketEvent.USE_SKILL, { type })
  else if (!spendCharge(world, report, type)) refuse(400, 'NO_CHARGE_READY')
  return done(c)
})

skillRoutes.put('/clan-event-divisions/:id/party/:partyId/refresh', async (c) => {
  const { report, type } = await readChargeRequest(c)
  // Unlike use, this takes effect at once for another party too: the leadership's call removes the
  // latest use itself and sends no event.
  returnCharge(report, type)
  return done(c)
})
