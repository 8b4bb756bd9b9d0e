import { Avatar, type AvatarProps } from './Avatar'

interface EventAvatarProps extends Omit<AvatarProps, 'src' | 'text'> {
  type?: { logoUrl?: string | null; imageUrl?: string | null; title?: string | null } | null
}

export function EventAvatar({ type, ...rest }: EventAvatarProps) {
  const letters = Array.from(type?.title ?? '')
    .slice(0, 2)
    .join('')
  return <Avatar {...rest} src={type?.logoUrl || type?.imageUrl} text={letters || 'EV'} />
}
