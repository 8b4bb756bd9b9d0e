/*
 * Lays out the assistant's window: a header, then the history or the messages, a rating form when
 * a chat is due for one, and the composer. Conversations and the draft belong to the session
 * passed in, so the panel can be unmounted, or mounted anew under another key, without losing
 * them. Its own refs point to the composer and the panel element, for moving the focus and for
 * handling keys over dialogs.
 */
import { useCallback, useEffect, useRef } from 'react'
import { createPortal } from 'react-dom'
import { useTranslation } from 'react-i18next'
import { IconAssistant } from '@/components/icons/IconAssistant'
import { IconClose } from '@/components/icons/IconClose'
import { IconHistory } from '@/components/icons/IconHistory'
import { IconPlus } from '@/components/icons/IconPlus'
import { Typography } from '@/components/Typography/Typography'
import { useIsMobileLayout } from '@/hooks/useIsMobileLayout'
import { cx } from '@/utils/cx'
import { buildTranscript } from '../rating/buildTranscript'
import { ConversationRating } from '../rating/ConversationRating'
import { ChatHistory } from './ChatHistory'
import { ChatMessages } from './ChatMessages'
import styles from './ChatPanel.module.css'
import { Composer } from './Composer'
import { PanelButton } from './PanelButton'
import type { ChatSession } from './useChatSession'
import { useKeysOverDialog } from './useKeysOverDialog'

interface ChatPanelProps {
  session: ChatSession
  /** Over the dialogs that are open, instead of on the page. */
  isRaised: boolean
  /**
   * Also serves as ChatMessages' onLeave, so going to a page from an answer closes the panel.
   */
  onClose: () => void
}

export function ChatPanel({ session, isRaised, onClose }: ChatPanelProps) {
  const { t } = useTranslation()
  const isMobile = useIsMobileLayout()
  // chatToRate is kept apart from activeChat: the rating callbacks write to it by its own id.
  const { activeChat, chatToRate, isHistoryShown, updateChat } = session

  const composerRef = useRef<HTMLTextAreaElement>(null)
  // The caret goes to the end, so a draft kept from before can be continued. The empty dependency
  // list keeps the function the same between renders; otherwise the effect below would take the
  // focus back after each one.
  const focusComposer = useCallback(() => {
    const field = composerRef.current
    field?.focus()
    field?.setSelectionRange(field.value.length, field.value.length)
  }, [])
  useEffect(focusComposer, [focusComposer])

  const panelRef = useRef<HTMLDivElement>(null)
  useKeysOverDialog(isRaised, panelRef, onClose)

  function startNewChat() {
    session.startNewChat()
    // Composer hides the history when its field gains the focus, so this step also leads out of
    // the history list.
    focusComposer()
  }

  const panel = (
    <div
      ref={panelRef}
      role="dialog"
      aria-label={t('ai_assistant.title')}
      className={cx(styles.panel, isMobile && styles.mobile, isRaised && styles.raised)}
    >
      <div className={styles.header}>
        <span className={styles.orb}>
          <IconAssistant size={20} aria-hidden />
        </span>
        <div className={styles.headerText}>
          <Typography tag="h2" type="s-strong" truncate>
            {t('ai_assistant.title')}
          </Typography>
          <Typography type="xs-body" color="tertiary" truncate>
            {isHistoryShown ? t('ai_assistant.history') : (activeChat?.title ?? t('ai_assistant.subtitle'))}
          </Typography>
        </div>
        <PanelButton
          icon={<IconHistory />}
          label={t('ai_assistant.history')}
          aria-pressed={isHistoryShown}
          className={cx(isHistoryShown && styles.headerButtonActive)}
          onClick={() => session.setHistoryShown(!isHistoryShown)}
        />
        <PanelButton icon={<IconPlus />} label={t('ai_assistant.new_chat')} onClick={startNewChat} />
        <PanelButton icon={<IconClose />} label={t('common.actions.close')} onClick={onClose} />
      </div>

      {isHistoryShown ? (
        <ChatHistory session={session} />
      ) : (
        <ChatMessages key={activeChat?.id} session={session} onLeave={onClose} />
      )}
      {chatToRate && !isHistoryShown && (
        <ConversationRating
          conversationId={chatToRate.id}
          title={chatToRate.title}
          transcript={buildTranscript(chatToRate.messages)}
          onRated={(rating) => updateChat(chatToRate.id, (chat) => ({ ...chat, rating }))}
          onDismiss={() => updateChat(chatToRate.id, (chat) => ({ ...chat, ratingDismissed: true }))}
        />
      )}
      <Composer ref={composerRef} session={session} onAttached={focusComposer} />
    </div>
  )
  // Under document.body the raised panel is outside the page's own stacking and clipping, while
  // React context and events still follow the component tree.
  return isRaised ? createPortal(panel, document.body) : panel
}
