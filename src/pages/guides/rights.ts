import { isClanLeadership } from '@/store/roles'
import { getStoredUser } from '@/store/session'

/** A guide or a comment may be changed by whoever wrote it, and by the clan's leadership. */
export function canChangeWorkOf(authorId: number | undefined): boolean {
  return isClanLeadership() || (authorId !== undefined && authorId === getStoredUser()?.id)
}
