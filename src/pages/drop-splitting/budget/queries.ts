/*
 * Pairs each budget request with its cache key. The mutations invalidate through the same
 * queryKeys, so a key changed in one place alone would leave old data on screen.
 */
import { queryOptions } from '@tanstack/react-query'
import type { BudgetStatus } from '@tarnwick/common'
import { clanBudgetsApi } from '@/api/clanBudgets'
import { queryKeys } from '@/api/queryKeys'

export const budgetsQuery = (status: BudgetStatus) =>
  queryOptions({
    queryKey: queryKeys.clanBudgets.list(status),
    // Asks for the first page alone, so at most 100 budgets of a status are requested.
    queryFn: () => clanBudgetsApi.getList({ query: { page: '1', limit: '100', status } }),
  })

/**
 * A plain constant, as it depends on no argument.
 */
export const budgetDashboardQuery = queryOptions({
  queryKey: queryKeys.clanBudgetDashboard,
  queryFn: () => clanBudgetsApi.getDashboard(),
})

export const budgetQuery = (id: number) =>
  queryOptions({ queryKey: queryKeys.clanBudget(id), queryFn: () => clanBudgetsApi.getOne({ params: { id } }) })

export const contributionsQuery = (id: number) =>
  queryOptions({
    queryKey: queryKeys.clanBudgetContributions(id),
    queryFn: () => clanBudgetsApi.getContributions({ params: { id } }),
  })

export const partiesSummaryQuery = (id: number) =>
  queryOptions({
    queryKey: queryKeys.clanBudgetPartiesSummary(id),
    queryFn: () => clanBudgetsApi.getPartiesSummary({ params: { id } }),
  })
