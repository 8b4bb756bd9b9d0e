/*
 * Lists the stored conversations and lets the user open, rename or delete them. The chats and the
 * changes to them go through the session; an entry holds only the title being typed. Renaming
 * swaps the open button for a text field, and the pencil beside it both starts and commits the
 * edit. Enter, the pencil and leaving the field save the title, while Escape drops it.
 */
import { type KeyboardEvent, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconHistory } from '@/components/icons/IconHistory'
import { IconPencil } from '@/components/icons/IconPencil'
import { IconTrash } from '@/components/icons/IconTrash'
import { TextField } from '@/components/TextField/TextField'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { singleClick } from '@/utils/singleClick'
import styles from './ChatHistory.module.css'
import { type AssistantChat, CHAT_TITLE_MAX_LENGTH, renameChat } from './chats'
import { PanelButton } from './PanelButton'
import type { ChatSession } from './useChatSession'

/**
 * `as const` keeps the literal types that toLocaleString asks for; with plain string types these
 * options would not type-check.
 */
const TIME_FORMAT = { day: 'numeric', month: 'short', hour: '2-digit', minute: '2-digit' } as const

export function ChatHistory({ session }: { session: ChatSession }) {
  const { t } = useTranslation()
  if (session.chats.length === 0) {
    return <EmptyState className={styles.historyEmpty} icon={<IconHistory />} title={t('ai_assistant.history_empty')} />
  }
  return (
    <ul aria-label={t('ai_assistant.history')} className={styles.history}>
      {session.chats.map((chat) => (
        <HistoryEntry key={chat.id} chat={chat} session={session} />
      ))}
    </ul>
  )
}

function HistoryEntry({ chat, session }: { chat: AssistantChat; session: ChatSession }) {
  const { t, i18n } = useTranslation()
  // Undefined means that no rename is under way. An empty string is a field the user has cleared,
  // which is why the checks compare with undefined instead of testing for truthiness.
  const [newTitle, setNewTitle] = useState<string>()
  const pencilRef = useRef<HTMLButtonElement>(null)
  // Compared by identity, so activeChat has to be the very object from session.chats; an equal
  // copy would not be marked.
  const isActive = chat === session.activeChat

  function commit() {
    // updateChat hands over the chat to change, so the rename does not rest on the object this
    // render holds.
    if (newTitle !== undefined) session.updateChat(chat.id, (current) => renameChat(current, newTitle))
    setNewTitle(undefined)
  }

  function handleKeyDown(event: KeyboardEvent) {
    // While an input method is composing, Enter and Escape belong to it: Enter may only confirm a
    // character and must not save a half-typed title.
    if ((event.key !== 'Enter' && event.key !== 'Escape') || event.nativeEvent.isComposing) return
    // Handled here, Escape does not close the panel and Enter does not go on to press the pencil.
    event.preventDefault()
    // The field has to be gone before the focus moves: leaving it would commit.
    flushSync(() => (event.key === 'Enter' ? commit() : setNewTitle(undefined)))
    pencilRef.current?.focus()
  }

  return (
    <li className={cx(styles.historyItem, isActive && styles.historyActive)}>
      {newTitle === undefined ? (
        <button
          type="button"
          aria-current={isActive}
          className={styles.historyOpen}
          onClick={() => session.openChat(chat.id)}
        >
          <Typography type="s-midi" truncate>
            {chat.title}
          </Typography>
          <Typography type="xs-body" color="secondary" truncate>
            {new Date(chat.updatedAt).toLocaleString(i18n.language, TIME_FORMAT)}
            {' · '}
            {t('ai_assistant.messages_count', { count: chat.messages.length })}
          </Typography>
        </button>
      ) : (
        <TextField
          autoFocus
          size="s"
          aria-label={t('ai_assistant.rename_chat')}
          className={styles.renameInput}
          maxLength={CHAT_TITLE_MAX_LENGTH}
          value={newTitle}
          onChange={setNewTitle}
          onFocus={(event) => event.target.select()}
          onBlur={commit}
          onKeyDown={handleKeyDown}
        />
      )}
      <PanelButton
        ref={pencilRef}
        icon={<IconPencil />}
        label={t('ai_assistant.rename_chat')}
        // Were the field to lose the focus first, it would commit and this click would begin another rename.
        onMouseDown={(event) => newTitle !== undefined && event.preventDefault()}
        onClick={() => (newTitle === undefined ? setNewTitle(chat.title) : commit())}
      />
      <PanelButton
        icon={<IconTrash />}
        color="danger"
        label={t('ai_assistant.delete_chat')}
        disabled={chat.id === session.waitingId}
        onClick={singleClick(() => session.removeChat(chat.id))}
      />
    </li>
  )
}
