/*
 * Puts an assistant's action into words for its card: describeAction before it is confirmed,
 * describeResult afterwards. Row labels are message keys that the card translates, while titles
 * and values are finished strings.
 */
import { AssistantAction } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import type { AssistantActionDetails, AssistantActionResult } from '@/api/records/assistant'
import type { MessageKey } from '@/locales/i18n'
import { lowerCase } from '@/utils/text'

interface ActionDescription {
  title: string
  /** A row without a value is not shown. */
  rows: [label: MessageKey, value: string][]
  /**
   * Used for a reminder's message and a feedback's description; an event's description goes into a
   * row instead.
   */
  text?: string
}

/** Nothing for a kind that only a newer server knows: the user could not tell what Confirm would do. */
export function describeAction(details: AssistantActionDetails, t: TFunction): ActionDescription | undefined {
  switch (details.kind) {
    case AssistantAction.CREATE_EVENT:
      return {
        title: details.title,
        rows: [
          ['ai_assistant.actions.event_type', details.type],
          ['ai_assistant.actions.when', `${details.date} ${details.time}`],
          ['ai_assistant.actions.description', details.description],
        ],
      }
    // Spot A4 at location Hall is titled "A4 (Hall)", and without a location just "A4".
    case AssistantAction.BOOK_SPOT:
      return {
        title: details.location ? `${details.spot} (${details.location})` : details.spot,
        rows: [
          ['ai_assistant.actions.party', details.party],
          ['ai_assistant.actions.when', `${details.from} – ${details.to}`],
        ],
      }
    // An empty list joins to an empty string, so the row for unreachable people shows only if
    // there are some.
    case AssistantAction.SEND_REMINDER:
      return {
        title: t('ai_assistant.actions.reminder'),
        rows: [
          ['ai_assistant.actions.recipients', details.recipients.join(', ')],
          ['ai_assistant.actions.unreachable', details.unreachable.join(', ')],
        ],
        text: details.text,
      }
    case AssistantAction.SEND_FEEDBACK:
      return {
        title: details.title,
        rows: [['ai_assistant.actions.feedback_type', t(`feedback.types.${lowerCase(details.feedbackType)}.short`)]],
        text: details.description,
      }
    default:
      return undefined
  }
}

export function describeResult({ kind, sent }: AssistantActionResult, t: TFunction): string {
  // A missing sent counts as 0. i18next uses count to pick the plural form.
  if (kind === AssistantAction.SEND_REMINDER) return t('ai_assistant.actions.sent', { count: sent ?? 0 })
  // Feedback has a wording of its own; the remaining kinds share the general one.
  return t(kind === AssistantAction.SEND_FEEDBACK ? 'ai_assistant.actions.feedback_sent' : 'ai_assistant.actions.done')
}
