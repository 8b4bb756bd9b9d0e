/*
 * Draws an avatar from a `type` object, preferring `logoUrl` to `imageUrl` and using `EV` when
 * `firstLetters` returns an empty string.
 */
import { firstLetters } from '@/utils/text'
import { Avatar, type AvatarProps } from './Avatar'

interface EventAvatarProps extends Omit<AvatarProps, 'src' | 'text'> {
  type?: { logoUrl?: string | null; imageUrl?: string | null; title?: string | null } | null
}

export function EventAvatar({ type, ...rest }: EventAvatarProps) {
  return <Avatar {...rest} src={type?.logoUrl || type?.imageUrl} text={firstLetters(type?.title ?? '') || 'EV'} />
}
