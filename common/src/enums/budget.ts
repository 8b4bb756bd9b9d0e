import { enumOf, type ValueOf } from './enumOf'

export const BudgetStatus = enumOf(['ACTIVE', 'COMPLETED', 'CANCELLED'])
export type BudgetStatus = ValueOf<typeof BudgetStatus>

export const ContributionStatus = enumOf(['PENDING', 'APPROVED', 'REJECTED'])
export type ContributionStatus = ValueOf<typeof ContributionStatus>

/** `GOLD` is shown under the clan's own name and icon when it has set them. */
export const Currency = enumOf(['ADENA', 'GOLD'])
export type Currency = ValueOf<typeof Currency>
