/*
 * Loads a bot's picture as a blob and shows it through an object URL, with a robot icon as the
 * placeholder.
 */
import { useQuery } from '@tanstack/react-query'
import { Avatar } from '@/components/Avatar/Avatar'
import { IconRobot } from '@/components/icons/IconRobot'
import { useObjectUrl } from '@/hooks/useObjectUrl'
import { HOUR_MS } from '@/utils/dates'

type BotKind = 'tarnwick' | 'recruiting'

/**
 * Exported so that a new token can invalidate the picture, which otherwise counts as fresh for an
 * hour.
 */
export const botAvatarKey = (kind: BotKind) => ['telegram-bot-avatar', kind]

interface BotAvatarProps {
  kind: BotKind
  name: string
  load: () => Promise<Blob>
  enabled?: boolean
}

export function BotAvatar({ kind, name, load, enabled = true }: BotAvatarProps) {
  const { data } = useQuery({
    queryKey: botAvatarKey(kind),
    queryFn: () => load(),
    enabled,
    retry: false,
    staleTime: HOUR_MS,
    meta: { isOptional: true },
  })
  const src = useObjectUrl(data)
  return <Avatar src={src} text={name} placeholder={<IconRobot size={22} />} aria-hidden />
}
