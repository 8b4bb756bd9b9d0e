import { jsonEndpoint, multipartEndpoint } from './endpoint'

export const clanBudgetsApi = {
  getList: jsonEndpoint('get', '/clan-budgets'),
  getOne: jsonEndpoint('get', '/clan-budgets/:id'),
  create: jsonEndpoint('post', '/clan-budgets'),
  update: jsonEndpoint('put', '/clan-budgets/:id'),
  delete: jsonEndpoint('delete', '/clan-budgets/:id'),
  complete: jsonEndpoint('post', '/clan-budgets/:id/complete'),
  cancel: jsonEndpoint('post', '/clan-budgets/:id/cancel'),
  getDashboard: jsonEndpoint('get', '/clan-budgets/dashboard'),
  getPartiesSummary: jsonEndpoint('get', '/clan-budgets/:id/parties-summary'),
  getContributions: jsonEndpoint('get', '/clan-budgets/:id/contributions'),
  createContribution: jsonEndpoint('post', '/clan-budgets/:id/contributions'),
  editContribution: jsonEndpoint('put', '/clan-budgets/contributions/:id'),
  deleteContribution: jsonEndpoint('delete', '/clan-budgets/contributions/:id'),
  approveContribution: jsonEndpoint('post', '/clan-budgets/contributions/:id/approve'),
  rejectContribution: jsonEndpoint('post', '/clan-budgets/contributions/:id/reject'),
  getPendingContributions: jsonEndpoint('get', '/clan-budgets/contributions/pending'),
  uploadScreenshot: multipartEndpoint<{ url: string }>('post', '/clan-budgets/upload-screenshot'),
}

/** Resolves with the stored screenshot's address. */
export async function uploadBudgetScreenshot(file: File): Promise<string> {
  const { url } = await clanBudgetsApi.uploadScreenshot({ body: {}, file: { key: 'screenshot', file } })
  return url
}
