/*
 * Groups the recruiting statuses for display, filtering and counting. A status that is not final
 * counts as open, and the tabs, the list query and the tab numbers all build on that split.
 */
import { FINAL_RECRUITING_STATUSES, RecruitingStatus } from '@tarnwick/common'
import type { RecruitingStatusCounts } from '@/api/records/recruiting'
import type { Tone } from '@/components/styles/tone'

export const RECRUITING_STATUS_TONES: Record<RecruitingStatus, Tone> = {
  NEW: 'accent',
  VIEWED: 'default',
  CONTACTED: 'info',
  ACCEPTED: 'success',
  REJECTED: 'danger',
  WITHDRAWN: 'warning',
}

export type FinalRecruitingStatus = Extract<RecruitingStatus, 'ACCEPTED' | 'REJECTED' | 'WITHDRAWN'>

/**
 * Accepts any string so that tab values such as OPEN and ALL can be tested too; both give false.
 */
export function isFinalRecruitingStatus(status: string): status is FinalRecruitingStatus {
  return FINAL_RECRUITING_STATUSES.some((final) => final === status)
}

const ALL_STATUSES = Object.values(RecruitingStatus)
/**
 * Derived by exclusion, so a newly added status counts as open until it is listed as final.
 */
const OPEN_RECRUITING_STATUSES = ALL_STATUSES.filter((status) => !isFinalRecruitingStatus(status))

export const STATUS_FILTERS = ['OPEN', 'ACCEPTED', 'REJECTED', 'WITHDRAWN', 'ALL'] as const
export type RecruitingStatusFilter = (typeof STATUS_FILTERS)[number]

/**
 * OPEN is expressed by sending no status at all, whereas ALL is sent by name.
 */
export const statusFilterQuery = (filter: RecruitingStatusFilter) => (filter === 'OPEN' ? undefined : filter)

function statusesOf(filter: RecruitingStatusFilter): RecruitingStatus[] {
  if (filter === 'ALL') return ALL_STATUSES
  return filter === 'OPEN' ? OPEN_RECRUITING_STATUSES : [filter]
}

/** The number on a tab: none for zero, and none while the counts are unknown. */
export function statusFilterCount(filter: RecruitingStatusFilter, counts: RecruitingStatusCounts | undefined) {
  // Unknown counts add up to 0, and the last step turns 0 into undefined, so both cases leave the
  // tab without a number.
  return statusesOf(filter).reduce((sum, status) => sum + (counts?.[status] ?? 0), 0) || undefined
}
