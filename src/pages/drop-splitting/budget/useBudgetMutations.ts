/*
 * Holds the writes for budgets and contributions: save, contribute, approve and reject. Each hook
 * pairs its request with the cache keys to invalidate and the toast texts. The keys are computed
 * from the variables of the call, not from page state, so the right budget is refreshed.
 */
import { clanBudgetsApi, uploadBudgetScreenshot } from '@/api/clanBudgets'
import { queryKeys } from '@/api/queryKeys'
import { readLatest } from '@/api/readLatest'
import type { Budget } from '@/api/records/budget'
import type { FormSave } from '@/components/form/types'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { budgetInput, budgetUpdate, budgetValues, type BudgetValues, type ContributionValues } from './forms'
import { budgetQuery } from './queries'

interface BudgetSave extends FormSave<BudgetValues> {
  /** None creates a new one. */
  budget: Budget | undefined
}

/** Every change names its budget: the page's selection may move while a dialog is open. */
interface ForBudget {
  budgetId: number
}

export interface ReviewTarget extends ForBudget {
  /**
   * The contribution under review; budgetId names the budget it belongs to.
   */
  id: number
}

const LIST_KEYS = [queryKeys.clanBudgets.all, queryKeys.clanBudgetDashboard]

/**
 * What a submitted or reviewed contribution touches in any case: the budget's contributions and
 * its summary per party.
 */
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
  // A chosen file wins over a link. It is uploaded first because the contribution needs its
  // address; if the upload fails, the error ends the function and no contribution is created.
  const screenshotUrl = file ? await uploadBudgetScreenshot(file) : screenshotLink
  // The amount is still text from the form, and an empty note is left out.
  const body = { amount: Number(amount), screenshotUrl, note: note || undefined }
  return clanBudgetsApi.createContribution({ params: { id: budgetId }, body })
}

export const useSaveBudget = () =>
  useMutationWithToast({
    async mutationFn({ budget, values, over }: BudgetSave) {
      if (!budget) return clanBudgetsApi.create({ body: budgetInput(values) })
      // An update starts from the record readLatest returns, not the one the dialog opened with.
      // The form's over function is applied to that record's values, and the same record serves as
      // the stored one for the description.
      const latest = await readLatest(budget, budgetQuery(budget.id))
      return clanBudgetsApi.update({
        params: { id: budget.id },
        body: budgetUpdate(over(budgetValues(latest)), latest),
      })
    },
    // A new target changes what each party is asked for, and so its standing.
    invalidates: ({ budget }) =>
      budget
        ? [...LIST_KEYS, queryKeys.clanBudget(budget.id), queryKeys.clanBudgetPartiesSummary(budget.id)]
        : LIST_KEYS,
    // Gives clan_budget.toast.update_success with a budget and create_success without.
    success: ({ budget }) => `clan_budget.toast.${budget ? 'update' : 'create'}_success`,
    failure: ({ budget }) => `clan_budget.toast.${budget ? 'update' : 'create'}_error`,
  })

export const useContribute = () =>
  useMutationWithToast({
    mutationFn: contribute,
    invalidates: contributionKeys,
    success: 'clan_budget.toast.contribution_success',
    failure: 'clan_budget.toast.contribution_error',
  })

export const useApproveContribution = () =>
  useMutationWithToast({
    // The request needs just the contribution's id; budgetId serves the keys below.
    mutationFn: ({ id }: ReviewTarget) => clanBudgetsApi.approveContribution({ params: { id } }),
    // Unlike submitting or rejecting, approving also refreshes the budget itself and the budget
    // lists.
    invalidates: (target) => [
      ...contributionKeys(target),
      queryKeys.clanBudget(target.budgetId),
      queryKeys.clanBudgets.all,
    ],
    success: 'clan_budget.toast.approve_success',
    failure: 'clan_budget.toast.approve_error',
  })

export const useRejectContribution = () =>
  useMutationWithToast({
    // The reason travels in the request body.
    mutationFn: ({ id, rejectionReason }: ReviewTarget & { rejectionReason: string }) =>
      clanBudgetsApi.rejectContribution({ params: { id }, body: { rejectionReason } }),
    invalidates: contributionKeys,
    success: 'clan_budget.toast.reject_success',
    failure: 'clan_budget.toast.reject_error',
  })
