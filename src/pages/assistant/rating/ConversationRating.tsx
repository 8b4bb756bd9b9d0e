/*
 * Asks the user to rate a conversation with a thumb up or down, or to dismiss the question. A
 * rating is sent to the API together with the conversation's title and transcript, and the owner
 * is told of it through `onRated`. Dismissing sends nothing.
 */
import { AnswerRating } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { aiAssistantApi } from '@/api/aiAssistant'
import type { AssistantRating } from '@/api/records/assistant'
import { IconClose } from '@/components/icons/IconClose'
import { IconThumbDown } from '@/components/icons/IconThumbDown'
import { IconThumbUp } from '@/components/icons/IconThumbUp'
import { PanelButton } from '../chat/PanelButton'
import styles from './ConversationRating.module.css'

/**
 * The owner supplies everything the API wants except the rating itself, which comes from the
 * button pressed.
 */
interface ConversationRatingProps extends Omit<AssistantRating, 'rating'> {
  onRated: (rating: AnswerRating) => void
  onDismiss: () => void
}

export function ConversationRating({ conversationId, title, transcript, onRated, onDismiss }: ConversationRatingProps) {
  const { t } = useTranslation()

  function rate(rating: AnswerRating) {
    // The user has done us a favour: a rating that gets lost is not worth their attention.
    aiAssistantApi.rate({ body: { conversationId, title, transcript, rating } }).catch(() => {})
    // Runs without waiting for the request, so the owner can take the prompt away at once, and
    // does so even when the request fails later.
    onRated(rating)
  }

  return (
    <div className={styles.ratingPrompt}>
      <span className={styles.ratingQuestion}>{t('ai_assistant.rating.prompt', { title })}</span>
      <PanelButton icon={<IconThumbUp />} label={t('ai_assistant.rating.up')} onClick={() => rate(AnswerRating.UP)} />
      <PanelButton
        icon={<IconThumbDown />}
        label={t('ai_assistant.rating.down')}
        onClick={() => rate(AnswerRating.DOWN)}
      />
      <PanelButton icon={<IconClose />} label={t('ai_assistant.rating.dismiss')} onClick={onDismiss} />
    </div>
  )
}
