import { Avatar, type AvatarSize } from '@/components/Avatar/Avatar'

interface ItemPictureProps {
  url: string | null | undefined
  title: string
  size?: AvatarSize
}

/** The picture beside an attribute's or option's title; nothing when it has none. */
export function ItemPicture({ url, title, size = 'xs' }: ItemPictureProps) {
  return url ? <Avatar src={url} text={title} size={size} shape="square" aria-hidden /> : null
}
