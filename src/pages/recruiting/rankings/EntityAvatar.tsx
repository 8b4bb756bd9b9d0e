/*
 * Picks the avatar for a ranked entry: a user avatar for a member, a class icon for a party.
 */
import type { AvatarSize } from '@/components/Avatar/Avatar'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { UserAvatar } from '@/components/Avatar/UserAvatar'
import { firstLetters } from '@/utils/text'
import type { LeadershipEntity } from './ranking'

export function EntityAvatar({ entity, size }: { entity: LeadershipEntity; size: AvatarSize }) {
  // A falsy icon is passed as undefined, with the first letters of the name as placeholder.
  return entity.kind === 'members' ? (
    <UserAvatar size={size} user={{ nickname: entity.name, class: entity.characterClass }} aria-hidden />
  ) : (
    <ClassAvatar size={size} icon={entity.partyTypeIcon || undefined} placeholder={firstLetters(entity.name)} />
  )
}
