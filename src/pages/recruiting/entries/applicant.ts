/*
 * Derives the texts shown for an applicant from the raw entry, with fallbacks for blank fields.
 */
import type { RecruitingEntry } from '@/api/records/recruiting'

export const telegramHandle = (username: string) => `@${username.replace(/^@/, '')}`

/**
 * A nickname of spaces trims to an empty string and so falls through to the handle.
 */
export function applicantName({ nickname, username }: Pick<RecruitingEntry, 'nickname' | 'username'>) {
  return nickname?.trim() || (username ? telegramHandle(username) : undefined)
}

export const sentAt = (entry: RecruitingEntry) => entry.submittedAt || entry.createdAt

export const memberKindKey = ({ isMain }: RecruitingEntry) =>
  isMain ? 'recruiting.facts.core' : 'recruiting.facts.tenth'
