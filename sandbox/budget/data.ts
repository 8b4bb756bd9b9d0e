/*
 * Keeps each clan's budgets and the contributions paid towards them, with sample records for a
 * demo clan and empty lists for others. Contributions name their budget, party and submitter by
 * id, so the sample rows depend on the ids of the sample budgets and of the clan's seeded parties.
 */
import { BudgetStatus, ContributionStatus, Currency } from '@tarnwick/common'
import type { Budget, BudgetContribution } from '@/api/records/budget'
import { byId, insert } from '../core/collections'
import type { Clan } from '../core/model'
import { tablePicture } from '../core/pictures'
import { slice } from '../core/slice'
import { dayFromToday, HOUR, isoAgo } from '../core/time'
import { isDemo } from '../seed/clans'

/**
 * The two omitted amounts depend on contributions and parties, so `presentBudget` works them out
 * at each read.
 */
export type StoredBudget = Omit<Budget, 'currentAmount' | 'recommendedPerParty'>

/**
 * Holds the submitter's id in place of a nickname; `presentContribution` looks the names up.
 */
export interface StoredContribution extends Omit<BudgetContribution, 'party' | 'submittedBy'> {
  budgetId: number
  submittedById: number
}

/**
 * A function, so deadlines count from the day it is called. Ids are fixed because the sample
 * contributions refer to them. Budget 3's approved rows sum to 125,000,000, past its target of
 * 120,000,000.
 */
const demoBudgets = (): StoredBudget[] => [
  {
    id: 1,
    title: 'Clan hall auction',
    description: 'The hall by the north gate comes up for auction. We bid once, so the whole sum has to be ready.',
    targetAmount: 1_200_000_000,
    currencyUnit: Currency.ADENA,
    deadline: dayFromToday(6),
    status: BudgetStatus.ACTIVE,
    isMandatory: true,
  },
  {
    id: 2,
    title: 'Siege supplies',
    description: 'Scrolls, elixirs and golem crystals for the next two sieges.',
    targetAmount: 60_000,
    currencyUnit: Currency.GOLD,
    deadline: dayFromToday(20),
    status: BudgetStatus.ACTIVE,
    isMandatory: false,
  },
  {
    id: 3,
    title: 'Clan level 8',
    targetAmount: 120_000_000,
    currencyUnit: Currency.ADENA,
    status: BudgetStatus.COMPLETED,
    isMandatory: false,
  },
]

const { APPROVED, PENDING, REJECTED } = ContributionStatus

type DemoContribution = [
  budgetId: number,
  partyId: number,
  amount: number,
  status: ContributionStatus,
  remarks?: Pick<BudgetContribution, 'note' | 'rejectionReason'>,
]

/** Oldest first. */
const DEMO_CONTRIBUTIONS: DemoContribution[] = [
  [3, 1, 40_000_000, APPROVED],
  [3, 2, 50_000_000, APPROVED],
  [3, 3, 35_000_000, APPROVED],
  [1, 2, 150_000_000, APPROVED, { note: 'Sold the spare armour set.' }],
  [1, 4, 100_000_000, APPROVED],
  [2, 2, 5000, APPROVED],
  [1, 1, 60_000_000, APPROVED],
  [1, 5, 80_000_000, REJECTED, { rejectionReason: 'The screenshot does not show the amount.' }],
  [2, 3, 2500, APPROVED],
  [1, 6, 100_000_000, APPROVED],
  [1, 3, 45_000_000, APPROVED],
  [1, 5, 80_000_000, PENDING, { note: 'A new screenshot, with the warehouse log this time.' }],
  [1, 1, 40_000_000, PENDING],
]

function demoContributions(clan: Clan): StoredContribution[] {
  const contributions: StoredContribution[] = []
  for (const [index, [budgetId, partyId, amount, status, remarks]] of DEMO_CONTRIBUTIONS.entries()) {
    const submittedById = byId(clan.parties, partyId)?.partyLeaderId
    // A party that is missing or has no leader is skipped, since nobody could have submitted its
    // row.
    if (!submittedById) continue
    // Squaring spreads out the old rows and bunches the recent ones: of 13 rows, the first is 13²
    // × 3 = 507 hours old and the last 3.
    const createdAt = isoAgo((DEMO_CONTRIBUTIONS.length - index) ** 2 * 3 * HOUR)
    const deposit = [byId(clan.users, submittedById)?.nickname ?? '', 'Deposit', 'Clan', amount.toLocaleString('en')]
    // The index keeps each picture's address unique; a repeated name would replace the earlier
    // drawing.
    const screenshotUrl = tablePicture(`deposit-${index}`, index, ['Name', 'Action', 'Warehouse', 'Amount'], [deposit])
    // Appends in table order, so the list stays oldest first, which the contributions route relies
    // on when it reverses it.
    insert(contributions, { budgetId, partyId, amount, status, submittedById, createdAt, screenshotUrl, ...remarks })
  }
  return contributions
}

export const budgetsOf = slice((clan: Clan) => (isDemo(clan) ? demoBudgets() : []))
export const contributionsOf = slice((clan: Clan) => (isDemo(clan) ? demoContributions(clan) : []))
