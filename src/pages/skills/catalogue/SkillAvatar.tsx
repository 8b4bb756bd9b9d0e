import { Avatar, type AvatarSize } from '@/components/Avatar/Avatar'

interface SkillAvatarProps {
  title: string
  imageUrl?: string | null
  size?: AvatarSize
  className?: string
}

/** A skill's picture, else the first two characters of its title. */
export function SkillAvatar({ title, imageUrl, ...props }: SkillAvatarProps) {
  return <Avatar src={imageUrl} text={Array.from(title).slice(0, 2).join('')} shape="square" aria-hidden {...props} />
}
