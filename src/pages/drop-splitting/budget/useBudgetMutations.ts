import { clanBudgetsApi, uploadBudgetScreenshot } from '@/api/clanBudgets'
import { queryKeys } from '@/api/queryKeys'
import type { BudgetInput, BudgetUpdate } from '@/api/records/budget'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import type { ContributionValues } from './forms'

/** Every change names its budget: the page's selection may move while a dialog is open. */
interface ForBudget {
  budgetId: number
}

export interface ReviewTarget extends ForBudget {
  id: number
}

const listKeys = () => [queryKeys.clanBudgets.all, queryKeys.clanBudgetDashboard]

const contributionKeys = ({ budgetId }: ForBudget) => [
  queryKeys.clanBudgetContributions(budgetId),
  queryKeys.clanBudgetPartiesSummary(budgetId),
]

async function contribute({
  budgetId,
  amount,
  note,
  screenshot: [file],
  screenshotLink,
}: ForBudget & ContributionValues) {
  const screenshotUrl = file ? await uploadBudgetScreenshot(file) : screenshotLink
  const body = { amount: Number(amount), screenshotUrl, note: note || undefined }
  return clanBudgetsApi.createContribution({ params: { id: budgetId }, body })
}

export function useBudgetMutations() {
  return {
    createBudgetMutation: useMutationWithToast({
      mutationFn: (body: BudgetInput) => clanBudgetsApi.create({ body }),
      invalidates: listKeys,
      success: 'clan_budget.toast.create_success',
      failure: 'clan_budget.toast.create_error',
    }),
    updateBudgetMutation: useMutationWithToast({
      mutationFn: ({ budgetId, ...body }: ForBudget & BudgetUpdate) =>
        clanBudgetsApi.update({ params: { id: budgetId }, body }),
      // A new target changes what each party is asked for, and so its standing.
      invalidates: ({ budgetId }) => [
        ...listKeys(),
        queryKeys.clanBudget(budgetId),
        queryKeys.clanBudgetPartiesSummary(budgetId),
      ],
      success: 'clan_budget.toast.update_success',
      failure: 'clan_budget.toast.update_error',
    }),
    createContributionMutation: useMutationWithToast({
      mutationFn: contribute,
      invalidates: contributionKeys,
      success: 'clan_budget.toast.contribution_success',
      failure: 'clan_budget.toast.contribution_error',
    }),
    approveContributionMutation: useMutationWithToast({
      mutationFn: ({ id }: ReviewTarget) => clanBudgetsApi.approveContribution({ params: { id } }),
      invalidates: (target) => [
        ...contributionKeys(target),
        queryKeys.clanBudget(target.budgetId),
        queryKeys.clanBudgets.all,
      ],
      success: 'clan_budget.toast.approve_success',
      failure: 'clan_budget.toast.approve_error',
    }),
    rejectContributionMutation: useMutationWithToast({
      mutationFn: ({ id, rejectionReason }: ReviewTarget & { rejectionReason: string }) =>
        clanBudgetsApi.rejectContribution({ params: { id }, body: { rejectionReason } }),
      invalidates: contributionKeys,
      success: 'clan_budget.toast.reject_success',
      failure: 'clan_budget.toast.reject_error',
    }),
  }
}
