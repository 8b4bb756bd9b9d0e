import type { MemberActivityInput } from '@/api/records/activity'
import { figuresOf } from './figures'

/** The rows as a report carries them. One that names nobody is left out. */
export function toMemberActivities(rows: readonly MemberActivityInput[]): MemberActivityInput[] {
  return rows
    .filter(({ userId, rawName }) => userId !== null || rawName)
    .map((row) => ({ userId: row.userId, rawName: row.rawName, ...figuresOf(row) }))
}
