import type { CharacterClass } from '@tarnwick/common'
import { getAssetUrl } from '@/utils/assets'
import { Avatar, type AvatarProps } from './Avatar'

interface ClassAvatarProps extends Omit<AvatarProps, 'src' | 'shape'> {
  icon?: CharacterClass | null
}

/** The square class portrait that stands for a party, a party type or a member whose name is beside it. */
export function ClassAvatar({ icon, ...props }: ClassAvatarProps) {
  return <Avatar aria-hidden {...props} shape="square" src={getAssetUrl('characterClass', icon)} />
}
