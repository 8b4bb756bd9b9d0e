/*
 * Turns stored budgets and contributions into the records that the API answers with, working out
 * sums and names at each call. Only approved contributions count, and one per-party share serves
 * both as the recommendation and as the mark for a party's standing.
 */
import { ContributionStatus } from '@tarnwick/common'
import type { Budget, BudgetContribution, BudgetPartySummary } from '@/api/records/budget'
import { byId, sumBy } from '../core/collections'
import type { Clan } from '../core/model'
import { partySummary } from '../core/roster'
import { contributionsOf, type StoredBudget, type StoredContribution } from './data'

/**
 * A party without the flag counts as active.
 */
const payingParties = (clan: Clan) => clan.parties.filter(({ isActive }) => isActive !== false)

/**
 * Rounded up so that the shares cover the target: 60,000 among 7 parties gives 8,572 each. With no
 * active party the divisor is 1.
 */
const perParty = (clan: Clan, budget: StoredBudget) =>
  Math.ceil(budget.targetAmount / (payingParties(clan).length || 1))

const approvedFor = (clan: Clan, budget: StoredBudget) =>
  contributionsOf(clan).filter(
    ({ budgetId, status }) => budgetId === budget.id && status === ContributionStatus.APPROVED,
  )

export const presentBudget = (clan: Clan, budget: StoredBudget): Budget => ({
  ...budget,
  currentAmount: sumBy(approvedFor(clan, budget), ({ amount }) => amount),
  recommendedPerParty: perParty(clan, budget),
})

export function presentContribution(clan: Clan, contribution: StoredContribution): BudgetContribution {
  const party = byId(clan.parties, contribution.partyId)
  const user = byId(clan.users, contribution.submittedById)
  return { ...contribution, party: party && { title: party.title }, submittedBy: user && { nickname: user.nickname } }
}

/**
 * Inactive parties get no row, though their approved amounts still count in the budget's sum.
 */
export function summariseParties(clan: Clan, budget: StoredBudget): BudgetPartySummary[] {
  return payingParties(clan).map((party) => {
    const { pl, partyType } = partySummary(clan, party)
    const total = sumBy(approvedFor(clan, budget), ({ partyId, amount }) => (partyId === party.id ? amount : 0))
    // With a share of 8,572, a total of 5,000 is partial and 0 is missing.
    const shortStanding = total > 0 ? 'partial' : 'missing'
    return {
      partyId: party.id,
      partyName: party.title,
      partyLeaderName: pl?.nickname ?? '',
      partyIcon: partyType?.icon,
      totalContributed: total,
      status: total >= perParty(clan, budget) ? 'complete' : shortStanding,
    }
  })
}
