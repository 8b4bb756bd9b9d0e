/*
 * Types the requests for clan budgets and the contributions to them, and wraps the screenshot
 * upload so that callers get a plain address. Contributions are listed and created under their
 * budget's id; from then on they are edited, deleted, approved or rejected by their own.
 */
import type { BudgetStatus } from '@tarnwick/common'
import { jsonEndpoint, multipartEndpoint } from './endpoint'
import type { PagedList, PageQuery, UnsettledList } from './paging'
import type {
  Budget,
  BudgetContribution,
  BudgetDashboard,
  BudgetInput,
  BudgetPartySummary,
  BudgetUpdate,
  ContributionInput,
} from './records/budget'

/**
 * The placeholder :id is a budget's in /clan-budgets/:id but a contribution's in
 * /clan-budgets/contributions/:id, so the two must not be swapped. getList requires a status,
 * hence one request covers one status. Approving sends no body, whereas rejecting must give a
 * reason.
 */
export const clanBudgetsApi = {
  getList: jsonEndpoint<PagedList<Budget>, { query: PageQuery & { status: BudgetStatus } }>('get', '/clan-budgets'),
  getOne: jsonEndpoint<Budget>('get', '/clan-budgets/:id'),
  create: jsonEndpoint<unknown, { body: BudgetInput }>('post', '/clan-budgets'),
  update: jsonEndpoint<unknown, { body: BudgetUpdate }>('put', '/clan-budgets/:id'),
  delete: jsonEndpoint('delete', '/clan-budgets/:id'),
  complete: jsonEndpoint('post', '/clan-budgets/:id/complete'),
  cancel: jsonEndpoint('post', '/clan-budgets/:id/cancel'),
  getDashboard: jsonEndpoint<BudgetDashboard>('get', '/clan-budgets/dashboard'),
  getPartiesSummary: jsonEndpoint<{ parties: BudgetPartySummary[] }>('get', '/clan-budgets/:id/parties-summary'),
  getContributions: jsonEndpoint<BudgetContribution[]>('get', '/clan-budgets/:id/contributions'),
  createContribution: jsonEndpoint<unknown, { body: ContributionInput }>('post', '/clan-budgets/:id/contributions'),
  editContribution: jsonEndpoint<unknown, { body: Partial<ContributionInput> }>(
    'put',
    '/clan-budgets/contributions/:id',
  ),
  deleteContribution: jsonEndpoint('delete', '/clan-budgets/contributions/:id'),
  approveContribution: jsonEndpoint('post', '/clan-budgets/contributions/:id/approve'),
  rejectContribution: jsonEndpoint<unknown, { body: { rejectionReason: string } }>(
    'post',
    '/clan-budgets/contributions/:id/reject',
  ),
  getPendingContributions: jsonEndpoint<UnsettledList<BudgetContribution>>(
    'get',
    '/clan-budgets/contributions/pending',
  ),
  uploadScreenshot: multipartEndpoint<{ url: string }>('post', '/clan-budgets/upload-screenshot'),
}

/** Resolves with the stored screenshot's address. */
export async function uploadBudgetScreenshot(file: File): Promise<string> {
  // The file goes under the key screenshot, with no other fields beside it. Nothing is caught
  // here, so a failed upload reaches the caller.
  const { url } = await clanBudgetsApi.uploadScreenshot({ body: {}, file: { key: 'screenshot', file } })
  return url
}
