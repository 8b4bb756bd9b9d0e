/*
 * Shows the active conversation as a scrolling log: an introduction with example questions when it
 * is empty, otherwise its questions and answers, then suggested follow-ups or a waiting row.
 * Examples and suggestions go to the session's sendQuestion, and results of actions are written
 * back with updateChat, so the session stays the source of what is drawn. A layout effect keeps
 * the end of the log in view.
 */
import { ChatRole, LEADERSHIP_ROLES } from '@tarnwick/common'
import { type MouseEvent, useLayoutEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { IconPaperclip } from '@/components/icons/IconPaperclip'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { getStoredUser } from '@/store/session'
import { cx } from '@/utils/cx'
import { assistantStyles } from '../answer/assistantStyles'
import { Answer } from './Answer'
import styles from './ChatMessages.module.css'
import { type AssistantMessage, withActionResult } from './chats'
import { QuestionButtons, type QuestionButtonsProps } from './QuestionButtons'
import type { ChatSession } from './useChatSession'

/**
 * Each key is looked up under `ai_assistant.examples`, so a new entry here needs a text of that
 * name in the translations.
 */
const LEADER_EXAMPLES = ['missed_last_3', 'party_dropped', 'unchecked_reports', 'month_summary'] as const
const MEMBER_EXAMPLES = ['my_attendance', 'my_party_month', 'top_kills', 'month_summary'] as const

interface ChatMessagesProps {
  session: ChatSession
  /** An answer has taken the user to a page. */
  onLeave: () => void
}

export function ChatMessages({
  session: { activeChat, waitingId, isBusy, sendQuestion, updateChat },
  onLeave,
}: ChatMessagesProps) {
  const { t } = useTranslation()
  const isMobile = useIsMobileLayout()
  // Without the first check, having no chat and nothing waiting would compare undefined with
  // undefined and show the waiting row.
  const isWaiting = activeChat !== undefined && activeChat.id === waitingId
  const messages = activeChat?.messages ?? []
  // Only the last message's suggestions are offered, and not while this chat awaits an answer, so
  // old follow-ups do not pile up in the log.
  const suggestions = isWaiting ? undefined : messages.at(-1)?.suggestions
  const ask = (question: string) => void sendQuestion(question)

  function followLink({ target }: MouseEvent) {
    // On a phone the panel covers the page, even one that was already open beneath it.
    if (isMobile && target instanceof Element && target.closest('a')) onLeave()
  }

  const scrollerRef = useRef<HTMLDivElement>(null)
  // A ref, since changing it must not cause another render. ChatPanel keys this component by chat
  // id, so switching chats mounts it afresh and the flag starts at false again.
  const hasScrolled = useRef(false)
  // The waiting row changes the height without changing messages.length, so both are dependencies.
  // As a layout effect, the scroll is requested before the browser paints.
  useLayoutEffect(() => {
    // A conversation appears at its end; from then on the style sheet decides, and glides.
    const scroller = scrollerRef.current
    scroller?.scrollTo({ top: scroller.scrollHeight, behavior: hasScrolled.current ? 'auto' : 'instant' })
    hasScrolled.current = true
  }, [messages.length, isWaiting])

  return (
    <div
      ref={scrollerRef}
      role="log"
      aria-live="polite"
      tabIndex={0}
      className={cx(assistantStyles.conversationView, styles.messages)}
      onClick={followLink}
    >
      {messages.length === 0 && <Intro onAsk={ask} disabled={isBusy} />}
      {activeChat?.messages.map((message) =>
        message.role === ChatRole.USER ? (
          <Question key={message.id} message={message} />
        ) : (
          <Answer
            key={message.id}
            message={message}
            onLeave={onLeave}
            onActionDone={(token, result) =>
              updateChat(activeChat.id, (chat) => withActionResult(chat, message.id, token, result))
            }
          />
        ),
      )}
      {suggestions && (
        <QuestionButtons label={t('ai_assistant.suggestions')} questions={suggestions} onAsk={ask} disabled={isBusy} />
      )}
      {isWaiting && (
        <div className={cx(assistantStyles.answer, styles.thinking)}>
          <span className={styles.dots} aria-hidden>
            <span />
            <span />
            <span />
          </span>
          {t('ai_assistant.thinking')}
        </div>
      )}
    </div>
  )
}

function Intro({ onAsk, disabled }: Pick<QuestionButtonsProps, 'onAsk' | 'disabled'>) {
  const { t } = useTranslation()
  const role = getStoredUser()?.role
  // With no stored user the role is undefined, and the member's introduction and examples are
  // shown.
  const isLeader = role !== undefined && LEADERSHIP_ROLES.includes(role)
  const examples = (isLeader ? LEADER_EXAMPLES : MEMBER_EXAMPLES).map((key) => t(`ai_assistant.examples.${key}`))
  return (
    <>
      <p className={styles.intro}>{t(isLeader ? 'ai_assistant.intro_leader' : 'ai_assistant.intro_member')}</p>
      <QuestionButtons stacked questions={examples} onAsk={onAsk} disabled={disabled} />
    </>
  )
}

function Question({ message: { content, attachments } }: { message: AssistantMessage }) {
  const { t } = useTranslation()
  return (
    <div className={assistantStyles.question}>
      {content}
      {attachments !== undefined && (
        <span className={styles.attachments}>
          <IconPaperclip size={12} aria-hidden />
          {t('ai_assistant.images.attached', { count: attachments })}
        </span>
      )}
    </div>
  )
}
