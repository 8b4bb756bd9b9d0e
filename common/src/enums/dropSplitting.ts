import { enumOf, type ValueOf } from './enumOf'

/** How a party type's role is measured in drop splitting. */
export const PartyRoleMetric = enumOf(['PVP_DAMAGE', 'PVE_DAMAGE', 'PVP_PVE_DAMAGE', 'SUPPORT'])
export type PartyRoleMetric = ValueOf<typeof PartyRoleMetric>

export const PartyKind = enumOf(['DAMAGE', 'BOSS', 'STOP', 'SUPPORT'])
export type PartyKind = ValueOf<typeof PartyKind>

export const SplitMethod = enumOf(['CLASSIC', 'NEW'])
export type SplitMethod = ValueOf<typeof SplitMethod>

export const SplitTypeMode = enumOf(['DAMAGE', 'SUPPORT', 'MANUAL'])
export type SplitTypeMode = ValueOf<typeof SplitTypeMode>

/** Whose top damage a party type is measured against. */
export const TopReference = enumOf(['CLAN_TOP', 'TYPE_TOP'])
export type TopReference = ValueOf<typeof TopReference>
