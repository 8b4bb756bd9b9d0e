/*
 * Filters members by nickname, then gathers them by party into sorted groups ready for display.
 */
import { type CharacterClass, UserRole } from '@tarnwick/common'

export interface GroupableMember {
  userId: number
  nickname: string
  partyId?: number | null
  partyTitle?: string | null
  partyTypeIcon?: CharacterClass | null
  role: UserRole
}

export interface MemberGroup<Member> extends Pick<GroupableMember, 'partyTitle' | 'partyTypeIcon'> {
  key: string
  members: Member[]
}

/**
 * 1 for a PL and 0 for anyone else, so b minus a puts the leader first. The sort is stable and
 * leaves the others in input order.
 */
const leads = (member: GroupableMember) => Number(member.role === UserRole.PL)

/** Groups by title, each with its leader first. A member without a party stands alone, ahead of the parties. */
export function groupMembersByParty<Member extends GroupableMember>(
  members: readonly Member[],
  search: string,
): MemberGroup<Member>[] {
  const needle = search.trim().toLowerCase()
  const groups = new Map<string, MemberGroup<Member>>()
  for (const member of members) {
    // An empty needle is contained in every nickname, so a blank search filters nothing.
    if (!member.nickname.toLowerCase().includes(needle)) continue
    const { partyId, partyTitle, partyTypeIcon, userId } = member
    // Using the user id gives each member without a party a separate group.
    const key = String(partyId ?? `no-party-${userId}`)
    // The title and icon come from the first matching member of the party.
    const group = groups.get(key) ?? { key, partyTitle, partyTypeIcon, members: [] }
    group.members.push(member)
    groups.set(key, group)
  }
  return [...groups.values()]
    .map((group) => ({ ...group, members: group.members.toSorted((a, b) => leads(b) - leads(a)) }))
    .toSorted((a, b) => (a.partyTitle ?? '').localeCompare(b.partyTitle ?? ''))
}
