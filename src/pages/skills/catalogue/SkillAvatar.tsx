import { Avatar, type AvatarSize } from '@/components/Avatar/Avatar'
import { firstLetters } from '@/utils/text'

interface SkillAvatarProps {
  title: string
  imageUrl?: string | null
  size?: AvatarSize
  className?: string
}

/** A skill's picture, else the first two characters of its title. */
export function SkillAvatar({ title, imageUrl, ...props }: SkillAvatarProps) {
  return <Avatar src={imageUrl} text={firstLetters(title)} shape="square" aria-hidden {...props} />
}
