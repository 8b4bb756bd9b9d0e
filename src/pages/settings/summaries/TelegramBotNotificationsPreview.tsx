/*
 * Shows a row of dots that tell which notifications of a Telegram bot are on. The scope decides
 * which status queries run, whose loading flag counts and which dots are built; while that flag is
 * up, three skeletons stand in their place. In the clan and party scopes a dot lights up as soon
 * as one chat has its flag set, and in the recruiting scope two of the three dots depend on the
 * bot itself.
 */
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { clanBotStatusQuery, ownPartyBotStatusQuery } from '@/api/queries/telegramBots'
import { Skeleton } from '@/components/Skeleton/Skeleton'
import { Status } from '@/components/Status/Status'
import { useRecruitingBotStatus } from '@/hooks/useRecruitingBotStatus'

export type BotScope = 'clan' | 'party' | 'recruiting'

const NOTIFICATION_DOTS = [
  ['event_reminder', 'notifyClanEventReminder'],
  ['drop_split', 'notifyDropSplitPublished'],
  ['stats', 'notifyWeeklyStats'],
] as const

export function TelegramBotNotificationsPreview({ scope }: { scope: BotScope }) {
  const { t } = useTranslation()
  // The recruiting scope needs this query too, because its chats dot reads the clan's bindings.
  const clan = useQuery({ ...clanBotStatusQuery, enabled: scope !== 'party' })
  const party = useQuery({ ...ownPartyBotStatusQuery, enabled: scope === 'party' })
  const { bot, isLoading: isBotLoading } = useRecruitingBotStatus(scope === 'recruiting')

  const isLoading = { party: party.isLoading, clan: clan.isLoading, recruiting: clan.isLoading || isBotLoading }
  if (isLoading[scope]) {
    return (
      <>
        <Skeleton width={140} height={22} />
        <Skeleton width={140} height={22} />
        <Skeleton width={110} height={22} />
      </>
    )
  }

  const clanChats = clan.data?.bindings ?? []
  // A party has at most one chat, so it is wrapped in a list and checked with the same some() as
  // the clan's bindings. An unbound party gives an empty list, which leaves its dots unlit.
  const partyChats = party.data?.isBound ? [party.data] : []
  const chats = scope === 'party' ? partyChats : clanChats
  const isBotReady = Boolean(bot.botUsername) && bot.isActive
  const dots =
    scope === 'recruiting'
      ? ([
          ['recruiting_bot', isBotReady],
          ['recruiting_open', isBotReady && bot.isOpen],
          ['recruiting_chats', clanChats.some((chat) => chat.notifyRecruiting)],
        ] as const)
      : NOTIFICATION_DOTS.map(([name, flag]) => [name, chats.some((chat) => chat[flag])] as const)

  return dots.map(([name, isOn]) => (
    <Status key={name} dot live={false} color={isOn ? 'success' : 'default'}>
      {t(`settings.telegram_bot_unified.preview_${name}`)}
    </Status>
  ))
}
