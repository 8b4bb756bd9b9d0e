/*
 * Serves the recruiting endpoints for both kinds of entry, player applications and party posts.
 * Each handler first narrows the clan's entries to those it may work on, then picks one by path id
 * or filters the list, and presentEntry shapes the entries sent back. Changes of application
 * status pass through setStatus, so they also appear in the event log that the events route
 * returns.
 */
import {
  CLAN_LEADERSHIP_ROLES,
  ErrorCode,
  FINAL_RECRUITING_STATUSES,
  isClanLeadershipRole,
  LEADERSHIP_ROLES,
  type RecruitingStatus,
} from '@tarnwick/common'
import type {
  RecruitingEntry,
  RecruitingEventInput,
  RecruitingPostInput,
  RecruitingStatusCounts,
} from '@/api/records/recruiting'
import { byId } from '../core/collections'
import {
  createRoutes,
  done,
  found,
  matchesSearch,
  paged,
  pathRecord,
  queryList,
  refuse,
  requireRole,
  type Call,
} from '../core/http'
import type { Clan } from '../core/model'
import { partySummary } from '../core/roster'
import { ownPartyId } from '../parties/access'
import { recruitingBotOf } from './bot'
import { addEntry, addEvent, applicationsOf, entriesOf, setStatus, type StoredEntry } from './data'
import { recruitmentStatistics } from './statistics'

/**
 * The event log is left out of the answer, since it has its own route, and the party id is
 * resolved to a summary. An entry without a matching party gets no summary.
 */
function presentEntry(clan: Clan, { events: _events, ...entry }: StoredEntry): RecruitingEntry {
  const party = byId(clan.parties, entry.partyId)
  return { ...entry, party: party && partySummary(clan, party) }
}

/** Clan leadership sees every post, anybody else those of their own party. */
const visiblePosts = (c: Call) =>
  entriesOf(c.var.clan).filter(
    ({ type, partyId }) => type === 'PARTY' && (isClanLeadershipRole(c.var.user.role) || partyId === ownPartyId(c)),
  )

/**
 * Without a status, only applications not yet in a final status are listed. ALL lifts the filter,
 * and any other value must match exactly.
 */
function askedApplications(c: Call): StoredEntry[] {
  const asked = c.req.query('status')
  return applicationsOf(c.var.clan).filter(({ status }) =>
    asked ? asked === 'ALL' || asked === status : !FINAL_RECRUITING_STATUSES.includes(status),
  )
}

/**
 * Only applications are searched, so the id of a party post does not match here.
 */
const pathApplication = (c: Call) => pathRecord(c, applicationsOf(c.var.clan))

async function readPost(c: Call) {
  requireRole(c, LEADERSHIP_ROLES)
  const { partyId, ...wishes } = await c.req.json<RecruitingPostInput>()
  // Clan leadership chooses the party, while for other leaders the sent party id is ignored in
  // favour of their own. Either way, found requires one.
  return { ...wishes, partyId: found(isClanLeadershipRole(c.var.user.role) ? partyId : ownPartyId(c)) }
}

export const recruitingRoutes = createRoutes()

recruitingRoutes.get('/recruiting', (c) => {
  const classes = queryList(c, 'class')
  const rows = (c.req.query('type') === 'PARTY' ? visiblePosts(c) : askedApplications(c))
    .filter((entry) => matchesSearch(c, entry.nickname, entry.username, entry.comment))
    .filter((entry) => classes.length === 0 || entry.class.some((name) => classes.includes(name)))
    .toSorted((a, b) => b.createdAt.localeCompare(a.createdAt))
    .map((entry) => presentEntry(c.var.clan, entry))
  return c.json(paged(c, rows))
})

recruitingRoutes.get('/recruiting/status-counts', (c) => {
  // A status that no application has is missing from the answer, not zero.
  const counts: RecruitingStatusCounts = {}
  for (const { status } of applicationsOf(c.var.clan)) counts[status] = (counts[status] ?? 0) + 1
  return c.json(counts)
})

recruitingRoutes.get('/recruiting/statistic', (c) => c.json(recruitmentStatistics(applicationsOf(c.var.clan))))

recruitingRoutes.post('/recruiting', async (c) => {
  // The type comes after the spread, so a type in the body cannot turn the post into an
  // application.
  const post = addEntry(entriesOf(c.var.clan), { ...(await readPost(c)), type: 'PARTY' })
  return c.json(presentEntry(c.var.clan, post), 201)
})

recruitingRoutes.put('/recruiting/:id', async (c) => {
  // Both arguments are evaluated before Object.assign writes, so an error in readPost leaves the
  // post as it was.
  const post = Object.assign(pathRecord(c, visiblePosts(c)), await readPost(c))
  return c.json(presentEntry(c.var.clan, post))
})

recruitingRoutes.get('/recruiting/:id', (c) => c.json(presentEntry(c.var.clan, pathApplication(c))))

recruitingRoutes.post('/recruiting/:id/viewed', (c) => {
  const application = pathApplication(c)
  // Only a new application moves to VIEWED, so opening it again logs nothing and cannot undo a
  // later status.
  if (application.status === 'NEW') setStatus(application, 'VIEWED', c.var.user.nickname)
  return done(c)
})

recruitingRoutes.put('/recruiting/:id/status', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const { status } = await c.req.json<{ status: RecruitingStatus }>()
  setStatus(pathApplication(c), status, c.var.user.nickname)
  return done(c)
})

recruitingRoutes.get('/recruiting/:id/events', (c) => c.json(pathApplication(c).events))

recruitingRoutes.post('/recruiting/:id/events', async (c) => {
  requireRole(c, LEADERSHIP_ROLES)
  const application = pathApplication(c)
  const { nickname } = c.var.user
  const { kind, text } = await c.req.json<RecruitingEventInput>()
  // Only outgoing messages need a reachable applicant and an active bot; notes skip both checks.
  // The checks come before any change, so a refused message leaves neither a status change nor an
  // event.
  if (kind === 'MESSAGE_OUT') {
    if (!application.canMessage) refuse(400, ErrorCode.RECRUITING_NO_CHAT)
    if (!recruitingBotOf(c.var.clan).isActive) refuse(400, ErrorCode.RECRUITING_BOT_UNAVAILABLE)
    // The first message to a viewed application marks it as contacted, logged just ahead of the
    // message. Other statuses stay as they are.
    if (application.status === 'VIEWED') setStatus(application, 'CONTACTED', nickname)
  }
  return c.json(addEvent(application, { kind, text, author: { nickname } }), 201)
})
