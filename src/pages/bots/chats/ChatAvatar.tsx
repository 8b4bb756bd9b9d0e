/*
 * Loads a chat's picture from the bot API of its scope and shows it as a decorative avatar, with a
 * robot as the placeholder for an untitled chat.
 */
import { useQuery } from '@tanstack/react-query'
import { clanBotApi } from '@/api/clanBot'
import { partyBotApi } from '@/api/partyBot'
import { OWN_PARTY_ID } from '@/api/queries/parties'
import { Avatar, type AvatarSize } from '@/components/Avatar/Avatar'
import { IconRobot } from '@/components/icons/IconRobot'
import { useObjectUrl } from '@/hooks/useObjectUrl'
import { UNTITLED_CHAT, type TelegramChat } from './chatList'

export function ChatAvatar({ chat, size = 'm' }: { chat: TelegramChat; size?: AvatarSize }) {
  // A party chat has no bindingId, so the own-party id stands in. The scope in the query key keeps
  // clan and party pictures apart even if their ids are equal.
  const id = chat.bindingId ?? OWN_PARTY_ID
  const { data } = useQuery({
    queryKey: [`${chat.scope}-bot-avatar`, id],
    queryFn: () => (chat.scope === 'clan' ? clanBotApi : partyBotApi).getAvatar({ params: { id } }),
    retry: false,
    meta: { isOptional: true },
  })
  const src = useObjectUrl(data)
  const placeholder = chat.title === UNTITLED_CHAT ? <IconRobot size={16} /> : undefined
  return <Avatar src={src} text={chat.title} size={size} placeholder={placeholder} aria-hidden />
}
