/*
 * Keeps a clan's split settings and its published periods, and computes reports from them. A live
 * report is worked out anew on each call with the settings of the chosen method. Sharing a drop
 * freezes such a report in a period, so later changes to reports or settings leave it as it was.
 * Both stores are slices, filled when a clan is first asked for.
 */
import { SplitMethod } from '@tarnwick/common'
import type {
  ClanDropReport,
  ClanEventPeriod,
  ClanEventPeriodInput,
  DropSplitColumnSettings,
  DropSplitSettings,
} from '@/api/records/dropSplit'
import { insert } from '../core/collections'
import type { Clan } from '../core/model'
import { slice } from '../core/slice'
import { dayFromToday } from '../core/time'
import { isDemo } from '../seed/clans'
import { type Drop, previewSplit, splitDrop } from './report'

const DEFAULT_SETTINGS: DropSplitSettings = {
  topCount: 3,
  pveTopCount: null,
  ownPlayWeight: 70,
  minCoefficient: 0.6,
  maxCoefficient: 1.5,
  types: [],
}

const DEMO_SETTINGS: DropSplitSettings = {
  ...DEFAULT_SETTINGS,
  pointsPerPerson: [{ clanEventTypeId: 1, pointsPerPerson: 2 }],
  bonuses: [
    { id: 'hero', name: 'Hero', points: 10 },
    { id: 'scouting', name: 'Scouting', points: 5 },
  ],
  classBonuses: { DOMINATOR: { threshold: 70, amount: 20_000 } },
  partyBonuses: [{ partyId: 2, bonusIds: ['scouting'] }],
}

/**
 * The returned object is the stored one, so assigning to its classic or new property saves the
 * change. The clone keeps clans from sharing nested objects with the constants above.
 */
export const splitSettingsOf = slice((clan: Clan): { classic: DropSplitColumnSettings; new: DropSplitSettings } => ({
  classic: { hiddenColumns: [], classBonuses: isDemo(clan) ? { DOOMCRYER: { threshold: 80, amount: 15_000 } } : {} },
  new: structuredClone(isDemo(clan) ? DEMO_SETTINGS : DEFAULT_SETTINGS),
}))

export function liveReport(clan: Clan, drop: Drop, method: string | undefined): ClanDropReport {
  const settings = splitSettingsOf(clan)
  // A missing or unknown method falls to the classic split.
  return method === SplitMethod.NEW
    ? previewSplit(clan, drop, settings.new).report
    : splitDrop(clan, drop, settings.classic)
}

/** Stores the split as it stands now, and keeps the latest period first. */
export function shareDrop(clan: Clan, periods: ClanEventPeriod[], input: ClanEventPeriodInput): ClanEventPeriod {
  const report = liveReport(clan, input, input.method)
  if (input.method === SplitMethod.NEW) {
    const settings = splitSettingsOf(clan).new
    // The explanation holds the settings too, since the stored ones may be replaced later.
    report.explanation = { preview: previewSplit(clan, input, settings), settings }
  }
  const period = insert(periods, { ...input, isPublished: true, report: structuredClone(report) })
  // Dates written as "yyyy-MM-dd" sort correctly as text. The sort is in place because callers
  // hold on to this array.
  periods.sort((a, b) => b.endDate.localeCompare(a.endDate))
  return period
}

export const periodsOf = slice((clan: Clan) => {
  const periods: ClanEventPeriod[] = []
  // The seed hands its own array to shareDrop. Calling periodsOf here would start the seed again,
  // as the slice stores the result only once the seed returns.
  if (isDemo(clan)) {
    const days = (from: number, to: number) => ({ startDate: dayFromToday(from), endDate: dayFromToday(to) })
    shareDrop(clan, periods, { ...days(-42, -29), gold: 480_000_000, currencyUnit: 'ADENA', method: 'CLASSIC' })
    shareDrop(clan, periods, { ...days(-28, -14), gold: 2_400_000, currencyUnit: 'GOLD', method: 'NEW' })
  }
  return periods
})
