import { enumOf, type ValueOf } from './enumOf'

export const AnnotationType = enumOf(['ARROW', 'FRAME', 'LABEL', 'OUTLINE'])
export type AnnotationType = ValueOf<typeof AnnotationType>

/** Farming or defending. */
export const SpotRole = enumOf(['FARM', 'DEFF'])
export type SpotRole = ValueOf<typeof SpotRole>

/** The booking rule that was broken; arrives as the error code of a refused booking. */
export const SpotRuleCode = {
  MIN_LENGTH: 'MAP_SPOT_RULE_MIN_LENGTH',
  DAILY_LIMIT: 'MAP_SPOT_RULE_DAILY_LIMIT',
  WEEKLY_LIMIT: 'MAP_SPOT_RULE_WEEKLY_LIMIT',
  BREAK: 'MAP_SPOT_RULE_BREAK',
  AHEAD_LIMIT: 'MAP_SPOT_RULE_AHEAD_LIMIT',
  PARTY_TYPE: 'MAP_SPOT_RULE_PARTY_TYPE',
} as const
export type SpotRuleCode = ValueOf<typeof SpotRuleCode>
