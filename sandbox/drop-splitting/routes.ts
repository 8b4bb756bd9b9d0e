/*
 * Serves the split reports, the settings of both methods and the published periods of the caller's
 * clan. Reports and previews are computed on request, and only publishing a period stores one. The
 * settings routes replace the stored object whole, so the next live report already uses it.
 * Loading the module also registers a lock that covers the dates of published periods.
 */
import { CLAN_LEADERSHIP_ROLES } from '@tarnwick/common'
import type {
  ClanEventPeriodInput,
  DropSplitColumnSettings,
  DropSplitPreviewRequest,
  DropSplitSettings,
} from '@/api/records/dropSplit'
import { reportLocks } from '../activity/present'
import { removeWhere } from '../core/collections'
import { type Call, createRoutes, done, pathRecord, refuse, requireRole } from '../core/http'
import { liveReport, periodsOf, shareDrop, splitSettingsOf } from './data'
import { type Drop, previewSplit } from './report'

// Runs on import. The lock looks the periods up on each check, so publishing or deleting one takes
// effect at once. Both end days are locked.
reportLocks.push((clan, { date }) =>
  periodsOf(clan).some(({ startDate, endDate }) => date >= startDate && date <= endDate),
)

function askedDrop(c: Call): Drop {
  const { start_date: startDate = '', end_date: endDate = '', gold } = c.req.query()
  // A missing or unreadable gold amount becomes 0, which yields a report with points but no gold.
  return { startDate, endDate, gold: Number(gold) || 0 }
}

export const clanSplitRoutes = createRoutes()

clanSplitRoutes.get('/clan-event-divisions/activity-report', (c) =>
  c.json(liveReport(c.var.clan, askedDrop(c), c.req.query('method'))),
)

clanSplitRoutes.get('/clan-event-divisions/column-settings', (c) => c.json(splitSettingsOf(c.var.clan).classic))

clanSplitRoutes.put('/clan-event-divisions/column-settings', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const settings = await c.req.json<DropSplitColumnSettings>()
  // Sets a property on the clan's stored settings object. Replacing a local variable instead would
  // save nothing.
  splitSettingsOf(c.var.clan).classic = settings
  return c.json(settings)
})

clanSplitRoutes.get('/clan-event-periods', (c) => c.json({ data: periodsOf(c.var.clan) }))

clanSplitRoutes.post('/clan-event-periods', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const input = await c.req.json<ClanEventPeriodInput>()
  const periods = periodsOf(c.var.clan)
  // Two ranges overlap when each starts no later than the other ends. Next to a period from the
  // 1st to the 14th, one starting on the 14th is refused and one starting on the 15th passes. The
  // check has to come before shareDrop, which stores without checking.
  if (periods.some(({ startDate, endDate }) => startDate <= input.endDate && endDate >= input.startDate)) {
    refuse(409, 'PERIODS_OVERLAP')
  }
  return c.json(shareDrop(c.var.clan, periods, input), 201)
})

clanSplitRoutes.delete('/clan-event-periods/:id', (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const periods = periodsOf(c.var.clan)
  const period = pathRecord(c, periods)
  removeWhere(periods, (each) => each === period)
  return done(c)
})

clanSplitRoutes.get('/drop-split-beta/settings', (c) => c.json(splitSettingsOf(c.var.clan).new))

clanSplitRoutes.put('/drop-split-beta/settings', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const settings = await c.req.json<DropSplitSettings>()
  splitSettingsOf(c.var.clan).new = settings
  return c.json(settings)
})

// No stored settings are passed, so the "now" and "new" figures in this answer are equal.
clanSplitRoutes.get('/drop-split-beta/explanation', (c) =>
  c.json(previewSplit(c.var.clan, askedDrop(c), splitSettingsOf(c.var.clan).new)),
)

clanSplitRoutes.post('/drop-split-beta/preview', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  // The draft settings are split from the drop and compared with the stored ones. Nothing is
  // saved.
  const { settings, ...drop } = await c.req.json<DropSplitPreviewRequest>()
  return c.json(previewSplit(c.var.clan, drop, settings, splitSettingsOf(c.var.clan).new))
})
