/*
 * Draws one assistant message: its text with icons, then an ActionCard for each action, a button
 * for each tour and a button for a split draft, where the message has them. It keeps no state of
 * its own: results of actions are read from the message, and new ones go up through onActionDone.
 * Starting a tour or opening the draft also calls onLeave, so that the parent can clear the way to
 * the page.
 */
import type { TourId } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import type { AssistantActionResult } from '@/api/records/assistant'
import { IconPlay } from '@/components/icons/IconPlay'
import { IconSettings } from '@/components/icons/IconSettings'
import { cx } from '@/utils/cx'
import { ROUTES } from '@/utils/routes'
import { ActionCard } from '../actions/ActionCard'
import { assistantStyles } from '../answer/assistantStyles'
import { AssistantText } from '../answer/AssistantText'
import { tourStore } from '../tours/tourStore'
import styles from './ChatMessages.module.css'
import type { AssistantMessage } from './chats'

interface AnswerProps {
  message: AssistantMessage
  /**
   * The token tells the actions of a message apart, and the stored result is looked up under the
   * same token.
   */
  onActionDone: (token: string, result: AssistantActionResult) => void
  onLeave: () => void
}

export function Answer({ message, onActionDone, onLeave }: AnswerProps) {
  const { t } = useTranslation()
  const navigate = useNavigate()

  function startTour(tour: TourId) {
    tourStore.start(tour)
    onLeave()
  }

  function openSplitDraft() {
    // The draft travels in the navigation state, not in the address, so the URL alone does not
    // carry it.
    void navigate(ROUTES.DROP_SPLIT_NEW_SETTINGS, { state: { draft: message.splitDraft } })
    onLeave()
  }

  return (
    <div
      className={cx(assistantStyles.answer, message.failed && assistantStyles.failed, message.actions && styles.wide)}
    >
      <AssistantText text={message.content} icons={message.icons} />
      {message.actions?.map((action) => (
        <ActionCard
          key={action.token}
          action={action}
          result={message.actionResults?.[action.token]}
          onDone={onActionDone}
        />
      ))}
      {message.tours?.map((tour) => (
        <button key={tour} type="button" className={styles.tourButton} onClick={() => startTour(tour)}>
          <IconPlay size={14} aria-hidden />
          {t('tours.show')}
        </button>
      ))}
      {message.splitDraft && (
        <button type="button" className={styles.tourButton} onClick={openSplitDraft}>
          <IconSettings size={14} aria-hidden />
          {t('ai_assistant.open_split_draft')}
        </button>
      )}
    </div>
  )
}
