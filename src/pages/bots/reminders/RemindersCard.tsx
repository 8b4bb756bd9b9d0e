/*
 * Shows the reminders card with a week tile for each owner, and the panel where their schedules
 * are edited. Tiles and editor get the same owner objects and read the same query, so a change
 * made in the panel reaches the tile through the cache.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { IconEdit } from '@/components/icons/IconEdit'
import { TextButton } from '@/components/TextButton/TextButton'
import { MessageCard } from '../cards/MessageCard'
import { MessagePreviewPanel } from '../cards/MessagePreviewPanel'
import { BINDING_SCOPES } from '../chats/chatList'
import type { TelegramChatsState } from '../chats/useTelegramChats'
import { useIsSavingReminder, type ReminderOwner } from './queries'
import { TelegramReminderSchedulesEditor } from './TelegramReminderSchedulesEditor'
import { WeekTile } from './WeekTile'

export function RemindersCard({ chats }: { chats: TelegramChatsState }) {
  const { t } = useTranslation()
  const [isEditing, setEditing] = useState(false)
  // Goes by the mutation key, so it sees a save started by the editor further down without any
  // props. While one runs, Escape does not close the panel.
  const isSaving = useIsSavingReminder()
  const title = t('settings.telegram_bot_page.reminders_title')

  // The clan comes before the party, and there may be both, one or neither. A scope occurs at most
  // once, which is why it can serve as the key of a tile and as the lookup below.
  const owners: ReminderOwner[] = []
  if (chats.showClan) owners.push({ scope: 'clan' })
  if (chats.party) owners.push({ scope: 'party', partyId: chats.party.id })

  return (
    <>
      <MessageCard
        chats={chats}
        id="reminders"
        icon={<IconCalendar />}
        title={title}
        when={t('settings.telegram_bot_page.reminders_when')}
        field="notifyClanEventReminder"
        scopes={BINDING_SCOPES}
        headerAction={
          <TextButton size="s" startIcon={<IconEdit />} onClick={() => setEditing(true)}>
            {t('settings.telegram_bot_page.edit_schedule')}
          </TextButton>
        }
      >
        {owners.map((owner) => (
          <WeekTile key={owner.scope} owner={owner} />
        ))}
      </MessageCard>
      <MessagePreviewPanel
        open={isEditing}
        onClose={() => setEditing(false)}
        closeOnOverlay={false}
        closeOnEscape={!isSaving}
        title={title}
        scopes={owners.map(({ scope }) => scope)}
        render={(scope) => {
          // The panel hands back just a scope, so the owner with its party id has to be looked up
          // again.
          const owner = owners.find((candidate) => candidate.scope === scope)
          // The key rebuilds the editor when the scope changes; without it the chosen weekday
          // would carry over from the clan to the party.
          return owner && <TelegramReminderSchedulesEditor key={scope} owner={owner} />
        }}
      />
    </>
  )
}
