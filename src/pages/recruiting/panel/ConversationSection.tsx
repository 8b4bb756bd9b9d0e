/*
 * Shows an application's conversation as two tabs, chat and notes, with a composer under the open
 * one. The events are split once per render; the parts feed the tab counters and the timelines.
 * The open tab belongs to the parent, while the unsent texts are kept here. What is typed goes out
 * through useCreateEvent, with the kind of event following from the tab.
 */
import { RecruitingEventKind } from '@tarnwick/common'
import { useId, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { RecruitingEntry, RecruitingEvent } from '@/api/records/recruiting'
import { Button } from '@/components/Button/Button'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconComment } from '@/components/icons/IconComment'
import { IconLock } from '@/components/icons/IconLock'
import { IconTelegram } from '@/components/icons/IconTelegram'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Tabs } from '@/components/Tabs/Tabs'
import { ApplicationTimeline } from './ApplicationTimeline'
import { Composer } from './Composer'
import { type ConversationTab, splitConversation } from './conversation'
import styles from './ConversationSection.module.css'
import { useCreateEvent } from './mutations'

/**
 * Two reasons for an empty chat: nothing has been written yet, or the player can't be messaged, in
 * which case the way out is a button that leads to the notes.
 */
function NoMessages({ canMessage, onWriteNote }: { canMessage: boolean; onWriteNote: () => void }) {
  const { t } = useTranslation()
  return canMessage ? (
    <EmptyState
      icon={<IconTelegram />}
      title={t('recruiting.conversation.chat_empty_title')}
      description={t('recruiting.conversation.chat_empty')}
    />
  ) : (
    <EmptyState
      icon={<IconLock />}
      title={t('recruiting.conversation.no_bot_title')}
      description={t('recruiting.conversation.no_bot')}
      action={
        <Button size="s" variant="secondary" startIcon={<IconComment />} onClick={onWriteNote}>
          {t('recruiting.conversation.write_note')}
        </Button>
      }
    />
  )
}

interface ConversationSectionProps {
  entry: RecruitingEntry
  events: RecruitingEvent[]
  isLoading: boolean
  playerName: string
  tab: ConversationTab
  onTabChange: (tab: ConversationTab) => void
  onOpenImage: (url: string) => void
}

/**
 * The rest props, playerName and onOpenImage, go to both timelines unchanged.
 */
export function ConversationSection({
  entry,
  events,
  isLoading,
  tab,
  onTabChange,
  ...timeline
}: ConversationSectionProps) {
  const { t } = useTranslation()
  const panelId = useId()
  // One draft per tab, held above the keyed panel, so switching tabs loses neither. An update
  // writes to the tab its composer was rendered for, even if a send finishes after the user has
  // moved to the other.
  const [unsent, setUnsent] = useState({ chat: '', notes: '' })
  const createEvent = useCreateEvent(entry.id)
  const { chat, notes, messageCount } = splitConversation(events)
  const kind = tab === 'notes' ? RecruitingEventKind.NOTE : RecruitingEventKind.MESSAGE_OUT
  const labels = { chat: t('recruiting.conversation.chat_tab'), notes: t('recruiting.conversation.notes_tab') }

  // The two conditions are not opposites: with a single status event, chat has length 1 and
  // messageCount is 0, so the timeline and the empty state appear together.
  const chatContent = (
    <>
      {chat.length > 0 && <ApplicationTimeline events={chat} {...timeline} />}
      {messageCount === 0 && <NoMessages canMessage={entry.canMessage} onWriteNote={() => onTabChange('notes')} />}
    </>
  )
  const notesContent = (
    <>
      <p className={styles.hint}>
        <IconLock size={14} aria-hidden />
        {t('recruiting.conversation.notes_hint')}
      </p>
      {notes.length > 0 ? (
        <ApplicationTimeline events={notes} {...timeline} />
      ) : (
        <EmptyState
          icon={<IconComment />}
          title={t('recruiting.conversation.notes_empty_title')}
          description={t('recruiting.conversation.notes_empty')}
        />
      )}
    </>
  )
  const content = tab === 'chat' ? chatContent : notesContent

  // The panel is keyed by tab, so a switch mounts a new timeline whose count starts afresh;
  // otherwise going from 2 notes to 5 chat events would look like growth and scroll. Loading
  // replaces the content but leaves the composer in place.
  return (
    <section aria-label={t('recruiting.conversation.label')} className={styles.column}>
      <Tabs<ConversationTab>
        fullWidth
        aria-label={t('recruiting.conversation.label')}
        panelId={panelId}
        items={[
          { value: 'chat', label: labels.chat, icon: <IconTelegram />, count: messageCount },
          { value: 'notes', label: labels.notes, icon: <IconLock />, count: notes.length },
        ]}
        value={tab}
        onChange={onTabChange}
      />
      <div key={tab} id={panelId} role="tabpanel" aria-label={labels[tab]} className={styles.column}>
        {isLoading ? <LoadingState title={t('common.states.loading')} /> : content}
        {(tab === 'notes' || entry.canMessage) && (
          <Composer
            kind={kind}
            value={unsent[tab]}
            onChange={(update) => setUnsent((texts) => ({ ...texts, [tab]: update(texts[tab]) }))}
            onSend={(text) => createEvent.mutateAsync({ kind, text })}
            isSending={createEvent.isPending}
          />
        )}
      </div>
    </section>
  )
}
