/*
 * Lets members view, fill in, reset and export boost checks, and read the log of changes. The
 * scope in the query picks the party's own checklist or the clan's, and viewedSchema applies that
 * choice for the table, the single member and the PDF. Both PUT routes pass editedCheck, which
 * adds the permission check to pathCheck's lookup, and then hand a complete answer record to
 * storeAnswers. That call writes the log which the audit route reads back.
 */
import { ErrorCode, isClanLeadershipRole, UserRole } from '@tarnwick/common'
import type { BoostCheckAnswer, BoostCheckMemberRow, PartyBoostCheck, UserBoostCheck } from '@/api/records/boostCheck'
import { byId } from '../core/collections'
import { createRoutes, done, found, paged, pathRecord, refuse, type Call } from '../core/http'
import type { StoredParty } from '../core/model'
import { partyOf } from '../core/roster'
import { pathParty } from '../parties/access'
import { boostDataOf, storeAnswers } from './data'
import { activeSchema, askedAttributes, askedSections } from './model'
import { tinyPdf } from './pdf'
import { memberBoost, partyBoostScore } from './scores'
import { pointsOf } from './scoring'

export const boostCheckRoutes = createRoutes()
const routes = boostCheckRoutes

const isPartyView = (c: Call) => c.req.query('scope') === 'party'

/**
 * Gives undefined when the owner has no active schema. The asked sections and attributes then come
 * out as empty lists.
 */
const viewedSchema = (c: Call, party: StoredParty) =>
  activeSchema(boostDataOf(c.var.clan), isPartyView(c) ? party.id : null)

/**
 * The class and the main flag are those of the party member, not of the user record. boostScore
 * goes by the clan's checklist and partyBoostScore by the party's in either scope; only the
 * sections follow the query.
 */
function memberRow(c: Call, party: StoredParty, member: StoredParty['members'][number]): BoostCheckMemberRow {
  const data = boostDataOf(c.var.clan)
  const { id, login, nickname, avatar } = found(byId(c.var.clan.users, member.userId))
  const answers = data.answers[id] ?? {}
  const { points, score } = memberBoost(c.var.clan, member, null)
  const sections = askedSections(viewedSchema(c, party))
  // Tells a member who hasn't begun this checklist from one who left gaps. Without it, attributes
  // that don't concern the class would show their full weight before any answer was given.
  const hasStarted = sections.some(({ attributes }) => attributes.some((attribute) => attribute.id in answers))
  return {
    user: {
      id,
      login,
      nickname,
      avatar,
      class: member.class,
      isMain: member.isMain,
      boostPoints: points,
      boostScore: score,
      partyBoostScore: memberBoost(c.var.clan, member, party.id).score,
    },
    sections: sections.map(({ attributes }) => ({
      attributes: attributes.map((attribute) => ({
        id: attribute.id,
        numericValue: hasStarted ? pointsOf(attribute, answers[attribute.id], member.class) : null,
      })),
    })),
  }
}

/**
 * answers covers every checklist the member has answered, not just the viewed one. attributes
 * tells which of them belong here.
 */
function pathCheck(c: Call) {
  const user = pathRecord(c, c.var.clan.users)
  const party = found(partyOf(c.var.clan, user.id))
  const schema = viewedSchema(c, party)
  return {
    user,
    party,
    schema,
    attributes: askedAttributes(schema),
    answers: boostDataOf(c.var.clan).answers[user.id] ?? {},
  }
}

function editedCheck(c: Call) {
  const check = pathCheck(c)
  const { id, role } = c.var.user
  // A role listed in the schema may fill in either kind of checklist. For a party's own, any role
  // but MEMBER passes unlisted: with only PL listed, a PSL may fill in the party's checklist but
  // not the clan's.
  const roleMayFill = check.schema?.allowedEditorRoles?.includes(role) || (isPartyView(c) && role !== UserRole.MEMBER)
  // Leadership may edit anybody's answers. Others also have to share the member's party, which is
  // compared as an object, so partyOf has to return the stored party and not a copy.
  if (!isClanLeadershipRole(role) && !(roleMayFill && partyOf(c.var.clan, id) === check.party))
    refuse(403, ErrorCode.FORBIDDEN)
  return check
}

routes.get('/boost-check/:id', (c) => {
  const party = pathParty(c)
  const schema = viewedSchema(c, party)
  // Without an active schema the answer keeps its shape, with no rows, an empty header and a score
  // of 0.
  const members = schema ? party.members.map((member) => memberRow(c, party, member)) : []
  return c.json<PartyBoostCheck>({
    members,
    header: askedSections(schema),
    boostScore: schema ? partyBoostScore(c.var.clan, party, schema.partyId ?? null) : 0,
    schema: schema && { allowedEditorRoles: schema.allowedEditorRoles },
  })
})

routes.get('/boost-check/user/:id', (c) => {
  const { schema, answers } = pathCheck(c)
  const sections = askedSections(schema).map(({ id, title, attributes }) => ({
    id,
    title,
    attributes: attributes.map((expected) => {
      // An unanswered attribute has no current at all, which keeps it apart from an answer of
      // false.
      const value = answers[expected.id]
      return { expected, current: value && { value } }
    }),
  }))
  return c.json<UserBoostCheck>({ sections })
})

routes.put('/boost-check/user/:id', async (c) => {
  const sent = await c.req.json<BoostCheckAnswer[]>()
  const { user, attributes, answers: former } = editedCheck(c)
  // Laying the sent values over the former ones keeps the answers that weren't sent, those to
  // other checklists included. If an attribute is sent twice, the last value wins.
  const answers = { ...former, ...Object.fromEntries(sent.map(({ attributeId, value }) => [attributeId, value])) }
  storeAnswers(boostDataOf(c.var.clan), { userId: user.id, attributes, answers, by: c.var.user })
  return done(c)
})

routes.put('/boost-check/user/:id/reset', (c) => {
  const { user, attributes, answers: former } = editedCheck(c)
  // Removes just the answers to attributes asked in the viewed checklist. Those to other
  // checklists, or to attributes switched off, stay. The keys are strings here, so byId has to
  // match them with numeric ids.
  const answers = Object.fromEntries(Object.entries(former).filter(([id]) => !byId(attributes, id)))
  storeAnswers(boostDataOf(c.var.clan), { userId: user.id, attributes, answers, by: c.var.user })
  return done(c)
})

routes.get('/boost-check/analysis/:id/pdf', (c) => {
  const { user, attributes, answers } = pathCheck(c)
  const lines = attributes.map((attribute) => {
    // An unanswered attribute prints as 0. A weapon at +8 gives "Weapon: 2.00 / 3".
    const points = pointsOf(attribute, answers[attribute.id], user.class) ?? 0
    return `${attribute.title.en}: ${points.toFixed(2)} / ${attribute.weight}`
  })
  return c.body(tinyPdf([`Boost check: ${user.nickname}`, '', ...lines]), 200, { 'Content-Type': 'application/pdf' })
})

routes.get('/audit-logs/boost-check/:id', (c) => {
  const { id } = pathRecord(c, c.var.clan.users)
  // The log runs from old to new, so it is reversed before paging to put the latest entries on the
  // first page.
  return c.json(
    paged(
      c,
      boostDataOf(c.var.clan)
        .log.filter(({ userId }) => userId === id)
        .toReversed(),
    ),
  )
})
