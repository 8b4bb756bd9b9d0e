/*
 * Serves a clan's budgets and the contributions made to them. Clan leadership creates and edits
 * budgets and decides on contributions, while party leadership submits them. A contribution starts
 * as pending and enters the budget's sum once approved; since sums are worked out at each read,
 * nothing else needs updating then. Loading the module also registers a check with the member
 * deletion code.
 */
import {
  BudgetStatus,
  CLAN_LEADERSHIP_ROLES,
  ContributionStatus,
  ErrorCode,
  PARTY_LEADERSHIP_ROLES,
} from '@tarnwick/common'
import type { BudgetDashboard, BudgetInput, BudgetUpdate, ContributionInput } from '@/api/records/budget'
import { insert } from '../core/collections'
import { createRoutes, done, found, paged, pathRecord, refuse, requireRole, type Call } from '../core/http'
import { partyOf } from '../core/roster'
import { isoNow } from '../core/time'
import { storeUpload } from '../core/uploads'
import { budgetRecordChecks } from '../members/deletion'
import { budgetsOf, contributionsOf, type StoredContribution } from './data'
import { presentBudget, presentContribution, summariseParties } from './present'

export const budgetRoutes = createRoutes()

// True for a user who has submitted a contribution, whatever its status.
budgetRecordChecks.push((clan, user) => contributionsOf(clan).some(({ submittedById }) => submittedById === user.id))

const pathBudget = (c: Call) => pathRecord(c, budgetsOf(c.var.clan))

/**
 * Shared by approval and rejection. `refuse` throws, so a contribution that is no longer pending
 * keeps its first verdict and the caller gets a 400.
 */
function review(c: Call, verdict: Pick<StoredContribution, 'status' | 'rejectionReason'>) {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const contribution = pathRecord(c, contributionsOf(c.var.clan))
  if (contribution.status !== ContributionStatus.PENDING) refuse(400, ErrorCode.NOT_VALID_PARAMS)
  Object.assign(contribution, verdict)
  return done(c)
}

budgetRoutes.get('/clan-budgets', (c) => {
  const status = c.req.query('status')
  // An absent or empty status lets every budget through.
  const budgets = budgetsOf(c.var.clan).filter((budget) => !status || budget.status === status)
  return c.json(
    paged(
      c,
      budgets.map((budget) => presentBudget(c.var.clan, budget)),
    ),
  )
})

// Must be registered before "/clan-budgets/:id", which would otherwise take "dashboard" for an id
// and answer 404.
budgetRoutes.get('/clan-budgets/dashboard', (c) => {
  const active = budgetsOf(c.var.clan).filter(({ status }) => status === BudgetStatus.ACTIVE)
  return c.json<BudgetDashboard>({ activeBudgetsCount: active.length })
})

budgetRoutes.get('/clan-budgets/:id', (c) => c.json(presentBudget(c.var.clan, pathBudget(c))))

budgetRoutes.post('/clan-budgets', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  const input = await c.req.json<BudgetInput>()
  // Set after the input, so a new budget starts active and optional whatever the body says.
  const budget = insert(budgetsOf(c.var.clan), { ...input, status: BudgetStatus.ACTIVE, isMandatory: false })
  return c.json(presentBudget(c.var.clan, budget))
})

budgetRoutes.put('/clan-budgets/:id', async (c) => {
  requireRole(c, CLAN_LEADERSHIP_ROLES)
  // The budget is looked up before the body is read, and the stored record itself is changed.
  return c.json(presentBudget(c.var.clan, Object.assign(pathBudget(c), await c.req.json<BudgetUpdate>())))
})

budgetRoutes.get('/clan-budgets/:id/parties-summary', (c) =>
  c.json({ parties: summariseParties(c.var.clan, pathBudget(c)) }),
)

budgetRoutes.get('/clan-budgets/:id/contributions', (c) => {
  // Gives an unknown budget a 404 instead of an empty list.
  const { id } = pathBudget(c)
  const contributions = contributionsOf(c.var.clan).filter(({ budgetId }) => budgetId === id)
  // Newest first; `toReversed` copies, so the stored order is untouched.
  return c.json(contributions.toReversed().map((contribution) => presentContribution(c.var.clan, contribution)))
})

budgetRoutes.post('/clan-budgets/upload-screenshot', async (c) => {
  const { screenshot } = await c.req.parseBody()
  // A text field arrives as a string and a missing one as undefined; both are refused.
  if (!(screenshot instanceof File)) refuse(400, ErrorCode.NOT_VALID_BODY)
  return c.json({ url: await storeUpload(c.var.world, screenshot) })
})

budgetRoutes.post('/clan-budgets/:id/contributions', async (c) => {
  requireRole(c, PARTY_LEADERSHIP_ROLES)
  const { clan, user } = c.var
  const budget = pathBudget(c)
  if (budget.status !== BudgetStatus.ACTIVE) refuse(400, ErrorCode.NOT_VALID_PARAMS)
  // The body is spread first, so it cannot choose the budget, party, submitter or status. A user
  // without a party gets a 404, and nothing is inserted.
  const contribution = insert(contributionsOf(clan), {
    ...(await c.req.json<ContributionInput>()),
    budgetId: budget.id,
    partyId: found(partyOf(clan, user.id)).id,
    submittedById: user.id,
    status: ContributionStatus.PENDING,
    createdAt: isoNow(),
  })
  return c.json(presentContribution(clan, contribution))
})

budgetRoutes.post('/clan-budgets/contributions/:id/approve', (c) => review(c, { status: ContributionStatus.APPROVED }))

budgetRoutes.post('/clan-budgets/contributions/:id/reject', async (c) => {
  const { rejectionReason } = await c.req.json<{ rejectionReason: string }>()
  return review(c, { status: ContributionStatus.REJECTED, rejectionReason })
})
