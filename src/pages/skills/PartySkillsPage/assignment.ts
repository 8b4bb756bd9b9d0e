import { isSkillVisibleTo, UserRole, type CharacterClass } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { PartyWithMembers } from '@/api/records/party'
import type { PartySkill } from '@/api/records/skill'
import type { CurrentUser } from '@/store/currentUser'
import { classLabel } from '@/utils/options'

type Assigned = Pick<PartySkill, 'assignedUserId' | 'assignedClasses'>
export type Roster = Pick<PartyWithMembers, 'pl' | 'members'>

export interface Assignment {
  label: string
  /** Accent for one member, info for classes, default for everyone. */
  color: 'accent' | 'info' | 'default'
  memberClass?: CharacterClass | null
}

export function describePartySkillAssignment(
  { assignedUserId, assignedClasses }: Assigned,
  party: Roster | undefined,
  t: TFunction,
): Assignment {
  if (assignedUserId) {
    const member = party?.members.find(({ userId }) => userId === assignedUserId)
    const leader = party?.pl?.id === assignedUserId ? party.pl : undefined
    const name = member?.nickname || member?.user?.nickname || leader?.nickname
    return {
      label: name || t('my_party.skills.assigned_member'),
      color: 'accent',
      memberClass: member?.class ?? leader?.class,
    }
  }
  if (assignedClasses?.length)
    return { label: assignedClasses.map((value) => classLabel(value, t)).join(', '), color: 'info' }
  return { label: t('my_party.skills.everyone'), color: 'default' }
}

/** Whom a skill can be assigned to: the leader first, then everybody else once. */
export function assignableMembers(party: Roster | undefined): NonNullable<Roster['pl']>[] {
  const members = (party?.members ?? []).map((member) => ({
    id: member.userId,
    nickname: member.nickname || member.user?.nickname || String(member.userId),
    class: member.class,
  }))
  const everybody = party?.pl ? [party.pl, ...members] : members
  return everybody.filter(({ id }, index) => everybody.findIndex((other) => other.id === id) === index)
}

/** Leaders may use every skill of the party, but that does not make a skill their own. */
export const isOwnSkill = (skill: Assigned, user: CurrentUser) =>
  isSkillVisibleTo(skill, { ...user, role: UserRole.MEMBER })
