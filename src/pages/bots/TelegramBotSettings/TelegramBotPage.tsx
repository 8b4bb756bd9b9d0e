/*
 * Lays out the Telegram bot settings: an intro, the bots and chats, and then either an invitation
 * to bind a first chat or the cards for each kind of post. One `useTelegramChats` state is read
 * here and handed to the children, so they all work on the same chats. The recruiting parts appear
 * only if their feature is on and the clan is shown.
 */
import { Feature } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import { Alert } from '@/components/Alert/Alert'
import { Card } from '@/components/Card/Card'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Typography } from '@/components/Typography/Typography'
import { useFeatureEnabled } from '@/hooks/useFeatureEnabled'
import { useHashScroll } from '@/hooks/useHashScroll'
import { useRecruitingBotStatus } from '@/hooks/useRecruitingBotStatus'
import { BindChat } from '../binding/BindChat'
import { BindGuide } from '../binding/BindGuide'
import { DropSplitCard } from '../cards/DropSplitCard'
import { RecruitingCard } from '../cards/RecruitingCard'
import { StatsCard } from '../cards/StatsCard'
import { useTelegramChats } from '../chats/useTelegramChats'
import { RemindersCard } from '../reminders/RemindersCard'
import { BotsAndChats } from '../strip/BotsAndChats'
import styles from './TelegramBotPage.module.css'

export function TelegramBotPage() {
  const { t } = useTranslation()
  const chats = useTelegramChats()
  const showRecruiting = useFeatureEnabled(Feature.RECRUITING) && chats.showClan
  // The condition goes in as an argument because a hook can't be called conditionally.
  const recruiting = useRecruitingBotStatus(showRecruiting)
  // Has to stand before the early return, as hooks must run on each render. The second argument
  // turns true once loading ends and the cards can be there; "#drop-split" is passed as
  // "drop-split".
  useHashScroll(useLocation().hash.slice(1), !chats.isLoading)

  if (chats.isLoading) return <LoadingState title={t('common.states.loading')} />

  const canBind = chats.bindScopes.length > 0
  // After a failed load an empty list proves nothing, so the alert is shown with the cards and not
  // with the empty state.
  const isEmpty = !chats.hasError && chats.chats.length === 0

  return (
    <>
      <div className={styles.intro}>
        <Typography tag="p" type="s-body" color="tertiary">
          {t('settings.telegram_bot_unified.description')}
        </Typography>
        {canBind && <BindGuide botUsername={chats.botUsername} />}
      </div>
      {chats.hasError && <Alert color="danger">{t('settings.telegram_bot_page.load_error')}</Alert>}
      <BotsAndChats chats={chats} recruiting={showRecruiting ? recruiting : undefined} />
      {isEmpty ? (
        <Card padding="m">
          <EmptyState
            icon={<IconTelegram />}
            title={t('settings.telegram_bot_page.empty_title')}
            description={t('settings.telegram_bot_page.empty_description')}
            action={canBind ? <BindChat chats={chats} prominent /> : undefined}
          />
        </Card>
      ) : (
        <div className={styles.cards}>
          <RemindersCard chats={chats} />
          <StatsCard chats={chats} />
          <DropSplitCard chats={chats} />
          {showRecruiting && <RecruitingCard chats={chats} />}
        </div>
      )}
    </>
  )
}
