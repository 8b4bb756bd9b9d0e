/*
 * Holds the rules of the activity form apart from its components. A stored report becomes form
 * values through `initialActivityValues`, the schema checks them while the user edits, and
 * `toReportRequest` turns them into the body that is sent. The `excludeFromStats` flag runs
 * through both later steps: it lifts the rules for figures and screenshot, and it stops the totals
 * from being taken from the rows.
 */
import { ActivityReportStatus, ActivityReviewAction } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { ActivityReportRequest, PartyActivity } from '@/api/records/activity'
import { check, max, min, required, when } from '@/components/form/rules'
import type { FormSchema } from '@/components/form/schema'
import { sumStats } from '@/utils/numbers'
import { hasHttpProtocol } from '@/utils/validators'
import { MAX_PEOPLE } from '../figures'
import { toMemberActivities } from '../memberActivities'
import { borrowedEntriesOf, type BorrowedMemberEntry, type MemberActivityRow, memberRowsOf } from './roster'

export const SCREENSHOT_LINK_MAX_LENGTH = 255

/** `cl`: the clan's leadership works on any party's report. `pl`: a party fills in its own. */
export type ActivityFormMode = 'cl' | 'pl'

export interface ActivityFormValues {
  kills: number | undefined
  deaths: number | undefined
  pvpDamage: number | undefined
  pveDamage: number | undefined
  points: number | undefined
  bonus: number | undefined
  penalty: number | undefined
  excludeFromStats: boolean
  screenshot: File[]
  screenshotLink: string
  rows: MemberActivityRow[]
  borrowedMembers: BorrowedMemberEntry[]
}

export function initialActivityValues(activity: PartyActivity, t: TFunction): ActivityFormValues {
  // Missing kills, deaths and PvP damage stay undefined, so that the required rule asks for them
  // instead of a 0 passing as an answer. PvE damage, which has no such rule, starts at 0. The
  // stored screenshot is not copied in: the two screenshot fields hold new input.
  return {
    kills: activity.kills ?? undefined,
    deaths: activity.deaths ?? undefined,
    pvpDamage: activity.pvpDamage ?? undefined,
    pveDamage: activity.pveDamage ?? 0,
    points: activity.points,
    bonus: activity.bonus ?? 0,
    penalty: activity.penalty ?? 0,
    excludeFromStats: activity.excludeFromStats ?? false,
    screenshot: [],
    screenshotLink: '',
    rows: memberRowsOf(activity),
    borrowedMembers: borrowedEntriesOf(activity, t),
  }
}

/**
 * Returns a function of the values, so the rules follow the form as it changes. A file is required
 * just when there is neither a link nor a stored screenshot: typing a link lifts that rule, and
 * clearing it brings the rule back.
 */
export function activityFormSchema(hasStoredScreenshot: boolean): FormSchema<ActivityFormValues> {
  const notNegative = min(0, 'common.validation.min_zero')
  const adjustments = { bonus: [notNegative], penalty: [notNegative] }
  const figure = [required(), notNegative]

  // An error on a hidden field would stop Submit without a word.
  return ({ excludeFromStats, screenshotLink }) =>
    excludeFromStats
      ? adjustments
      : {
          ...adjustments,
          kills: figure,
          deaths: figure,
          pvpDamage: figure,
          points: [...figure, max(MAX_PEOPLE, 'common.validation.max_nine')],
          screenshotLink: [check((link) => !link || hasHttpProtocol(link), 'common.file_uploader.link_invalid')],
          screenshot: [when(() => !screenshotLink && !hasStoredScreenshot, required())],
        }
}

/**
 * Mode `cl` also sends bonus and penalty, with an empty one as 0; in mode `pl` the two keys are
 * absent from the body.
 */
export function toReportRequest(
  activity: Pick<PartyActivity, 'status' | 'memberActivities'>,
  mode: ActivityFormMode,
  values: ActivityFormValues,
): ActivityReportRequest {
  const { points, excludeFromStats, rows, borrowedMembers } = values
  // Somebody else may have changed the rows since the form summed them up.
  const { kills, deaths, pvpDamage, pveDamage } = rows.length > 0 && !excludeFromStats ? sumStats(rows) : values
  // From the leadership `POSITIVE` approves, and correcting a report is not yet approving it.
  const isCorrection = mode === 'cl' && activity.status === ActivityReportStatus.FILLED
  // An empty list and undefined mean different things here. If the report had rows and the user
  // removed them, an empty list is sent; if there were none before and none now, the field is left
  // undefined.
  const hasRows = rows.length > 0 || activity.memberActivities?.length > 0
  // The link is not checked while the activity is excluded, so it is dropped here and an unchecked
  // one is not sent. Otherwise it counts when no file was picked.
  const link = excludeFromStats ? '' : values.screenshotLink

  return {
    kills,
    deaths,
    pvpDamage,
    pveDamage,
    points,
    memberActivities: hasRows ? toMemberActivities(rows) : undefined,
    action: isCorrection ? undefined : ActivityReviewAction.POSITIVE,
    excludeFromStats,
    ...(mode === 'cl' && { bonus: values.bonus ?? 0, penalty: values.penalty ?? 0 }),
    borrowedMembers: borrowedMembers.map(({ memberId, sourcePartyId }) => ({ userId: memberId, sourcePartyId })),
    screenshot: values.screenshot[0] ?? (link || undefined),
  }
}
