/*
 * Defines what the budget and contribution forms hold, which rules they obey and how budget values
 * turn into requests. A record becomes form values through budgetValues, and these go back out
 * through budgetInput for a new budget or budgetUpdate for an existing one.
 */
import { BudgetStatus, Currency } from '@tarnwick/common'
import type { Budget, BudgetInput, BudgetUpdate } from '@/api/records/budget'
import { check, maxLength, required, trimmed, url, when } from '@/components/form/rules'
import type { FormSchema, Rule } from '@/components/form/schema'
import { parseDate, toDay, toIsoDate } from '@/utils/dates'
import { optionalText } from '@/utils/text'

export const SCREENSHOT_MAX_BYTES = 10 * 1024 * 1024
export const SCREENSHOT_LINK_MAX_LENGTH = 512

export interface BudgetValues {
  title: string
  description: string
  targetAmount: string
  currencyUnit: Currency
  deadline: Date | null
  status: BudgetStatus
}

export interface ContributionValues {
  amount: string
  currencyUnit: Currency
  note: string
  screenshot: File[]
  screenshotLink: string
}

/**
 * The order matters: Number('') is 0, so without required first an empty field would be reported
 * as an invalid amount. '1.2.3' becomes NaN and fails the check, as does '0'.
 */
const amountRules: Rule<string>[] = [
  required(),
  check((text) => Number.isFinite(Number(text)) && Number(text) > 0, 'clan_budget.validation.invalid_amount'),
]

export const budgetSchema: FormSchema<BudgetValues> = {
  title: [trimmed(required())],
  targetAmount: amountRules,
  currencyUnit: [required()],
  status: [required()],
}

/**
 * A file is required just while the link is empty, so either one is enough as proof.
 */
export const contributionSchema: FormSchema<ContributionValues> = {
  amount: amountRules,
  screenshotLink: [
    maxLength(SCREENSHOT_LINK_MAX_LENGTH, 'common.file_uploader.link_invalid'),
    url('common.file_uploader.link_invalid'),
  ],
  screenshot: [when((values) => !values.screenshotLink, required())],
}

/**
 * toDay comes before parseDate so that a deadline stored as midnight UTC keeps its calendar day in
 * zones west of it.
 */
export function budgetValues(budget: Budget | undefined): BudgetValues {
  return {
    title: budget?.title ?? '',
    description: budget?.description ?? '',
    targetAmount: budget ? String(budget.targetAmount) : '',
    currencyUnit: budget?.currencyUnit ?? Currency.ADENA,
    deadline: parseDate(toDay(budget?.deadline)),
    status: budget?.status ?? BudgetStatus.ACTIVE,
  }
}

/**
 * The part that create and update share.
 */
const goal = ({ title, description, targetAmount }: BudgetValues, stored?: Budget) => ({
  title,
  description: optionalText(description, stored?.description),
  targetAmount: Number(targetAmount),
})

export function budgetInput(values: BudgetValues): BudgetInput {
  return {
    ...goal(values),
    currencyUnit: values.currencyUnit,
    deadline: values.deadline ? toIsoDate(values.deadline) : undefined,
  }
}

/**
 * A cleared deadline stays null here and so removes the stored one, while budgetInput turns it
 * into undefined to leave it out.
 */
export function budgetUpdate(values: BudgetValues, stored?: Budget): BudgetUpdate {
  return { ...goal(values, stored), status: values.status, deadline: values.deadline && toIsoDate(values.deadline) }
}
