/*
 * Picks the picture for a user: a fixed asset for the admin login, else the user's own `avatar`,
 * else the asset for the class.
 */
import type { CharacterClass } from '@tarnwick/common'
import { getAssetUrl } from '@/utils/assets'
import { ADMIN_LOGIN } from '@/utils/logins'
import { Avatar, type AvatarProps } from './Avatar'

export interface AvatarUser {
  login?: string | null
  nickname?: string | null
  avatar?: string | null
  class?: CharacterClass | null
}

interface UserAvatarProps extends Omit<AvatarProps, 'src' | 'text'> {
  user: AvatarUser
}

/**
 * A bare word such as `knight` does not match and gives way to the class asset, while
 * `/knight.png` is used as it is.
 */
const PICTURE_ADDRESS = /^(https?:|data:|blob:|\/)/

export function UserAvatar({ user, ...rest }: UserAvatarProps) {
  if (user.login === ADMIN_LOGIN) return <Avatar {...rest} src={getAssetUrl('admin')} text="A" />

  const src = user.avatar && PICTURE_ADDRESS.test(user.avatar) ? user.avatar : getAssetUrl('characterClass', user.class)
  return <Avatar {...rest} src={src} text={user.nickname} />
}
