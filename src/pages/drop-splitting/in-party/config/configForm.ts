import { BoostCalculationScope } from '@tarnwick/common'
import type { InPartyDropSplitConfig, InPartyMemberTypeConfig } from '@/api/records/partySplit'
import { numberOrZero } from '../report'

export interface ConfigValues extends Omit<InPartyDropSplitConfig, 'ignoreBoostScoreFor'> {
  ignoreBoostScoreFor: string[]
}

// Written into nothing, a path that ends in an id would start a list instead of a record.
const withPointsRecord = (rules: InPartyMemberTypeConfig | undefined): InPartyMemberTypeConfig => ({
  ...rules,
  partyEventsAttendance: { ...rules?.partyEventsAttendance },
})

/** The form holds the whole configuration, so that fields it does not show survive a save. */
export function configToValues(config: InPartyDropSplitConfig): ConfigValues {
  return {
    ...config,
    boostCalculationScope: config.boostCalculationScope ?? BoostCalculationScope.CLAN,
    ignoreBoostScoreFor: (config.ignoreBoostScoreFor ?? []).map(String),
    mainMembers: withPointsRecord(config.mainMembers),
    additionalMembers: withPointsRecord(config.additionalMembers),
  }
}

export function valuesToConfig(values: ConfigValues): InPartyDropSplitConfig {
  return {
    ...values,
    plPercentage: numberOrZero(values.plPercentage),
    pslPercentage: numberOrZero(values.pslPercentage),
    ignoreBoostScoreFor: values.ignoreBoostScoreFor.map(Number),
  }
}
