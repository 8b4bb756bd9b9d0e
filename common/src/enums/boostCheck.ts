import { enumOf, type ValueOf } from './enumOf'

export const BoostCheckFieldType = enumOf(['BOOLEAN', 'ALL_FROM', 'ANY_FROM', 'RANGE'])
export type BoostCheckFieldType = ValueOf<typeof BoostCheckFieldType>

/** Which checklist score an in-party drop split uses. */
export const BoostCalculationScope = enumOf(['CLAN', 'PARTY'])
export type BoostCalculationScope = ValueOf<typeof BoostCalculationScope>
