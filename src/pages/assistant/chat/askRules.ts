/*
 * Pure rules around a question: which messages go with it, in which language, how an error is
 * worded and how much quota is left.
 */
import { BotLanguage, ErrorCode } from '@tarnwick/common'
import { serverErrorCode } from '@/api/errors'
import type { AssistantAskRequest, AssistantQuota } from '@/api/records/assistant'
import type { AssistantMessage } from './chats'

const REQUEST_WINDOW = 20

export function requestWindow(messages: readonly AssistantMessage[]): AssistantAskRequest['messages'] {
  // Failures go first, so they take up none of the 20 places.
  return messages
    .filter((message) => !message.failed)
    .slice(-REQUEST_WINDOW)
    .map(({ role, content }) => ({ role, content }))
}

export function toBotLanguage(language: string): BotLanguage {
  // Testing the prefix covers regional tags such as `en-GB`; a language that is neither, such as
  // `de`, gives UK.
  if (language.startsWith('en')) return BotLanguage.EN
  return language.startsWith('ru') ? BotLanguage.RU : BotLanguage.UK
}

export function assistantErrorKey(error: unknown) {
  const code = serverErrorCode(error)
  if (code === ErrorCode.AI_ASSISTANT_DAILY_LIMIT) return 'ai_assistant.errors.daily_limit'
  return code === ErrorCode.FEATURE_DISABLED ? 'ai_assistant.errors.disabled' : 'ai_assistant.errors.generic'
}

/** The last tenth of the day's questions counts as low. */
export function questionsLeft({ used, limit }: AssistantQuota) {
  // With a limit of 25, ceil(2.5) is 3, so 22 used is already low; beyond the limit, left stays at
  // 0.
  return { left: Math.max(limit - used, 0), isLow: limit - used <= Math.ceil(limit / 10) }
}
