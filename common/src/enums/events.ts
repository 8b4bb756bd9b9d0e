/*
 * Names the divisions, clan skills, report states and event categories that activities are
 * described with. Each constant shares its name with a type, so one import serves both as a value
 * and as a type.
 */
import { enumOf, type ValueOf } from './enumOf'

/**
 * `Object.values` runs from `DIVISION_4` to `DIVISION_1` with `COMBINED` last, so reordering the
 * names reorders lists built from it.
 */
export const DivisionTier = enumOf(['DIVISION_4', 'DIVISION_3', 'DIVISION_2', 'DIVISION_1', 'COMBINED'])
export type DivisionTier = ValueOf<typeof DivisionTier>

export const ClanSkillType = enumOf(['NOISE', 'DOD', 'SUBLIM', 'FOE', 'MASS_CLEANSE', 'MIRACLE', 'LONG_COOLDOWN'])
export type ClanSkillType = ValueOf<typeof ClanSkillType>

export const ActivityReportStatus = enumOf(['PENDING', 'FILLED', 'SKIPPED', 'APPROVED', 'REJECTED'])
export type ActivityReportStatus = ValueOf<typeof ActivityReportStatus>

/** A leader's verdict on an activity report: approve or reject. */
export const ActivityReviewAction = enumOf(['POSITIVE', 'NEGATIVE'])
export type ActivityReviewAction = ValueOf<typeof ActivityReviewAction>

export const PartyEventCategory = enumOf(['INSTANCES', 'DAILY', 'FREYA', 'BLESS_FREYA', 'FRINTEZZA', 'ARENA'])
export type PartyEventCategory = ValueOf<typeof PartyEventCategory>
