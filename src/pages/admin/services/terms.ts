/*
 * Keeps the periods and limits on offer, with the comparisons that tell whether a draft differs
 * from what is stored.
 */
import type { AssistantLimits } from '@/api/records/assistant'
import { addMonths, startOfDay, toIsoDate } from '@/utils/dates'

/** Null stands for no end. */
export const SERVICE_PERIOD_MONTHS = [1, 3, 6, 12, null] as const

export const LIMIT_ROLES = ['clanLeader', 'partyLeader', 'member'] as const

/** What the server applies where a limit is null. */
export const DEFAULT_LIMITS = { clanLeader: 100, partyLeader: 50, member: 20 }

export const NO_LIMITS: AssistantLimits = { clanLeader: null, partyLeader: null, member: null }

export const periodEnd = (months: number | null, today: Date) =>
  months === null ? null : addMonths(startOfDay(today), months)

export const toEndDay = (date: Date | null) => date && toIsoDate(date)

/**
 * Ignores the time of day; two nulls are the same end.
 */
export const isSameEnd = (a: Date | null, b: Date | null) => toEndDay(a) === toEndDay(b)

/**
 * Strict, so null and an explicit 100 for clanLeader differ although both allow 100.
 */
export const areSameLimits = (a: AssistantLimits, b: AssistantLimits) =>
  LIMIT_ROLES.every((role) => a[role] === b[role])
