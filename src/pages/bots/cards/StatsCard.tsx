/*
 * Offers one stats switch for clan and party chats, with a different example for each scope. A
 * scope needs both access, taken from the chats state, and its own feature flag. When neither
 * qualifies the scope list is empty and NotificationCardSetup renders nothing.
 */
import { Feature } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { IconChartBars } from '@/components/icons/IconChartBars'
import { useFeatureEnabled } from '@/hooks/useFeatureEnabled'
import { scopesWhere } from '../chats/chatList'
import type { TelegramChatsState } from '../chats/useTelegramChats'
import { TelegramClanStatsPreview } from '../previews/TelegramClanStatsPreview'
import { TelegramWeeklyStatsPreview } from '../previews/TelegramWeeklyStatsPreview'
import { NotificationCardSetup } from './NotificationCardSetup'

export function StatsCard({ chats }: { chats: TelegramChatsState }) {
  const { t } = useTranslation()
  const hasClanStats = useFeatureEnabled(Feature.LEADERSHIP)
  const hasPartyStats = useFeatureEnabled(Feature.PARTIES_STATISTICS)
  // The party is undefined until its query has data, so its scope can join late: a leader of both
  // may first see the clan example alone and then get the tabs.
  const { showClan, party } = chats

  return (
    <NotificationCardSetup
      chats={chats}
      id="stats"
      icon={<IconChartBars />}
      title={t('settings.telegram_bot_page.stats_title')}
      when={t('settings.telegram_bot_page.stats_when')}
      field="notifyWeeklyStats"
      scopes={scopesWhere({ clan: showClan && hasClanStats, party: party !== undefined && hasPartyStats })}
      render={(scope, language) =>
        scope === 'clan' ? (
          <TelegramClanStatsPreview language={language} />
        ) : (
          party && <TelegramWeeklyStatsPreview party={party} language={language} />
        )
      }
    />
  )
}
