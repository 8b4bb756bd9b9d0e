import { Avatar, type AvatarSize } from '@/components/Avatar/Avatar'
import { UserAvatar } from '@/components/Avatar/UserAvatar'
import { getAssetUrl } from '@/utils/assets'
import type { LeadershipEntity } from './ranking'

export function EntityAvatar({ entity, size }: { entity: LeadershipEntity; size: AvatarSize }) {
  return entity.kind === 'members' ? (
    <UserAvatar size={size} user={{ nickname: entity.name, class: entity.characterClass }} aria-hidden />
  ) : (
    <Avatar
      size={size}
      shape="square"
      src={getAssetUrl('characterClass', entity.partyTypeIcon)}
      placeholder={Array.from(entity.name).slice(0, 2).join('')}
      aria-hidden
    />
  )
}
