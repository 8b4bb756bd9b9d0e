/*
 * Draws a user's avatar, or the fallback text without a user. Both are hidden from screen readers,
 * so the name must stand elsewhere as text.
 */
import { Avatar, type AvatarSize } from '@/components/Avatar/Avatar'
import { UserAvatar, type AvatarUser } from '@/components/Avatar/UserAvatar'

interface AuthorAvatarProps {
  user: AvatarUser | null | undefined
  size?: AvatarSize
  /** Stands for an author who has left. */
  fallback?: string
}

export function AuthorAvatar({ user, size = 'sm', fallback = '?' }: AuthorAvatarProps) {
  if (!user) return <Avatar size={size} text={fallback} bordered aria-hidden />
  return <UserAvatar user={user} size={size} aria-hidden />
}
