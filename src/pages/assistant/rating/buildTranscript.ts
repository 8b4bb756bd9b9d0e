import { AI_TRANSCRIPT_MAX_LENGTH, ChatRole } from '@tarnwick/common'
import type { AssistantMessage } from '../chat/chats'

/** A long conversation keeps its end, so the transcript may begin inside an entry. */
export function buildTranscript(messages: readonly AssistantMessage[], limit = AI_TRANSCRIPT_MAX_LENGTH): string {
  return messages
    .filter((message) => !message.failed)
    .map(({ role, content }) => `${role === ChatRole.USER ? 'Q' : 'A'}: ${content}`)
    .join('\n\n')
    .slice(-limit)
}
