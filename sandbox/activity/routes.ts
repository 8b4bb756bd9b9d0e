/*
 * Serves the sandbox's activity reports, the members a party can borrow and the reading of
 * screenshots. Both lists go through `listReports`, which joins reports to their events, filters,
 * sorts and pages them, and presents the result for the calling user. Screenshot reading adds to a
 * counter on the user's record, which the allowance route reads back.
 */
import { ErrorCode, isClanLeadershipRole } from '@tarnwick/common'
import type { BorrowableParty } from '@/api/records/activity'
import type { ExtractAllowance, ExtractAnswer } from '@/api/records/extraction'
import { byId } from '../core/collections'
import { type Call, createRoutes, done, found, paged, pathRecord, refuse } from '../core/http'
import type { StoredEvent, StoredReport } from '../core/model'
import { eventOfReport } from '../core/reports'
import { partyOf } from '../core/roster'
import { dayFromToday } from '../core/time'
import { pathParty } from '../parties/access'
import { soloMembers } from './guests'
import { presentReport } from './present'
import { recognize } from './recognition'
import { writeReport } from './writeReport'

const ARCHIVE_AFTER_DAYS = 28

/** The reports of events up to today in the asked status, newest first. */
function listReports(c: Call, matches: (report: StoredReport, event: StoredEvent) => boolean) {
  const { clan, user } = c.var
  const status = c.req.query('status')
  const rows = clan.reports
    .flatMap((report) => {
      const event = eventOfReport(clan, report)
      const isListed = event && event.date <= dayFromToday(0) && (!status || report.status === status)
      // A report without its event or party is dropped here, because `presentReport` requires both
      // and one such row would spoil the whole list.
      return isListed && byId(clan.parties, report.partyId) && matches(report, event) ? [{ report, event }] : []
    })
    .toSorted((a, b) => b.event.date.localeCompare(a.event.date))
  // Paging comes before presenting, so the joins and the search for lent members run only for the
  // rows of one page.
  const { data, pagination } = paged(c, rows)
  return c.json({ data: data.map(({ report }) => presentReport(clan, report, user)), pagination })
}

export const activityRoutes = createRoutes()

activityRoutes.get('/parties/activity', (c) => {
  // Query values are text, hence the conversion to numbers below. A filter that is absent lets
  // each report through.
  const { partyId, eventTypeId } = c.req.query()
  return listReports(
    c,
    (report, event) =>
      (!partyId || report.partyId === Number(partyId)) &&
      (!eventTypeId || event.clanEventTypeId === Number(eventTypeId)),
  )
})

activityRoutes.get('/parties/activity/:activityId', (c) =>
  c.json(presentReport(c.var.clan, pathRecord(c, c.var.clan.reports, 'activityId'), c.var.user)),
)

activityRoutes.get('/parties/:id/activity', (c) => {
  const party = pathParty(c)
  const wantsArchive = c.req.query('archived') === 'true'
  // The comparison is strict: an event 28 days ago is still current, one 29 days ago is archived.
  const isArchived = (event: StoredEvent) => event.date < dayFromToday(-ARCHIVE_AFTER_DAYS)
  // Comparing the two booleans splits the reports into halves that never overlap; without
  // `archived=true` the caller gets the current half.
  return listReports(c, (report, event) => report.partyId === party.id && isArchived(event) === wantsArchive)
})

activityRoutes.get('/parties/:id/available-for-borrow', (c) => {
  const { clan } = c.var
  const borrower = pathParty(c)
  // Only an explicit false excludes a party, so one that lacks the flag still lends.
  const lenders = clan.parties
    .filter((party) => party !== borrower && party.isActive !== false)
    .map(({ id, title, partyTypeId, members }) => ({
      id,
      title,
      partyTypeIcon: byId(clan.partyTypes, partyTypeId)?.icon,
      members: members.map((member) => ({
        userId: member.userId,
        name: member.nickname,
        characterClass: member.class,
      })),
    }))
  const guests = soloMembers(clan).map((user) => ({ userId: user.id, name: user.nickname, characterClass: user.class }))
  // Guests belong to no party, so they travel as an entry with a null id and an empty title,
  // placed first even when it has no members.
  return c.json<{ parties: BorrowableParty[] }>({ parties: [{ id: null, title: '', members: guests }, ...lenders] })
})

activityRoutes.put('/clan-event-divisions/:id/party/:partyId/activity', async (c) => {
  const { id, partyId } = c.req.param()
  const report = c.var.clan.reports.find(
    (each) => each.clanEventDivisionId === Number(id) && each.partyId === Number(partyId),
  )
  await writeReport(c, found(report))
  return done(c)
})

activityRoutes.get('/ai-extract/permissions/me', (c) => {
  const { aiExtractWeeklyLimit, aiExtractUsedThisWeek } = c.var.user
  return c.json<ExtractAllowance>({ weeklyLimit: aiExtractWeeklyLimit, usedThisWeek: aiExtractUsedThisWeek })
})

activityRoutes.post('/clan-events/:id/extract-members', async (c) => {
  const { clan, user } = c.var
  const event = pathRecord(c, clan.events)
  const files = (await c.req.formData()).getAll('screenshots')
  const places = clan.reports.filter((report) => eventOfReport(clan, report) === event)
  // The file's position alone picks the result, and `among` limits which reports it can be matched
  // to.
  const read = (among: StoredReport[]) => files.map((_, index) => recognize(clan, among, index))
  // Leaders are matched against all reports of the event, and their reading is neither limited nor
  // counted.
  if (isClanLeadershipRole(user.role)) return c.json<ExtractAnswer>({ results: read(places) })

  // `??` reacts only to null and undefined, so a limit of 0 is not "not granted" but goes on to
  // the quota check.
  const limit = user.aiExtractWeeklyLimit ?? refuse(403, ErrorCode.AI_EXTRACT_NOT_GRANTED)
  // The upload is accepted or refused as a whole. With a limit of 10 and 8 used, two files pass,
  // while three are refused before any is read or counted.
  if (user.aiExtractUsedThisWeek + files.length > limit) refuse(403, ErrorCode.AI_EXTRACT_QUOTA_EXCEEDED)
  // Counted before the answer is built, so the quota in it already includes these files.
  user.aiExtractUsedThisWeek += files.length
  return c.json<ExtractAnswer>({
    results: read(places.filter(({ partyId }) => partyId === partyOf(clan, user.id)?.id)),
    quota: { limit, usedThisWeek: user.aiExtractUsedThisWeek },
  })
})
