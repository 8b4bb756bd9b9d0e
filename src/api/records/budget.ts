import type { BudgetStatus, CharacterClass, ContributionStatus, Currency } from '@tarnwick/common'

/** One fund-raising goal. Its amounts, and those of its contributions, are all in `currencyUnit`. */
export interface Budget {
  id: number
  title: string
  description?: string | null
  targetAmount: number
  currentAmount: number
  currencyUnit: Currency
  deadline?: string | null
  status: BudgetStatus
  /** Turns `recommendedPerParty` from a recommendation into a requirement. */
  isMandatory: boolean
  recommendedPerParty?: number | null
}

export interface BudgetInput {
  title: string
  description?: string
  targetAmount: number
  currencyUnit: Currency
  /** "yyyy-MM-dd". */
  deadline?: string
}

/** The currency is fixed when a budget is created. */
export interface BudgetUpdate extends Omit<BudgetInput, 'currencyUnit' | 'deadline'> {
  deadline: string | null
  status: BudgetStatus
}

export interface ContributionInput {
  amount: number
  screenshotUrl: string
  note?: string
}

export interface BudgetContribution {
  id: number
  partyId: number
  party?: { title: string } | null
  submittedBy?: { nickname: string } | null
  amount: number
  screenshotUrl?: string | null
  note?: string | null
  status: ContributionStatus
  rejectionReason?: string | null
  createdAt: string
}

export interface BudgetPartySummary {
  partyId: number
  partyName: string
  partyLeaderName: string
  partyIcon?: CharacterClass | null
  totalContributed: number
  status: 'complete' | 'partial' | 'missing'
}

export interface BudgetDashboard {
  activeBudgetsCount: number
}
