/*
 * Builds the assistant's messages and conversations and derives changed copies of them. A chat
 * starts from its first message, whose text also supplies the title, and then grows by appending.
 * The functions that change a chat return a new object and leave the given one untouched, so they
 * can serve as updaters of React state. Saving the result is up to the caller.
 */
import { type AnswerRating, ChatRole } from '@tarnwick/common'
import type { AssistantActionResult, AssistantReply } from '@/api/records/assistant'
import { randomUuid } from '@/utils/randomUuid'

export const CHAT_TITLE_MAX_LENGTH = 60

interface MessageExtras extends Partial<Omit<AssistantReply, 'answer' | 'quota'>> {
  /** The question got no answer, and `content` says why. */
  failed?: boolean
  /** How many screenshots went with the question. */
  attachments?: number
}

export interface AssistantMessage extends MessageExtras {
  id: string
  role: ChatRole
  content: string
  /** By the action's token. */
  actionResults?: Record<string, AssistantActionResult>
}

export interface AssistantChat {
  id: string
  title: string
  /** When the last message was added, in epoch milliseconds. */
  updatedAt: number
  messages: AssistantMessage[]
  rating?: AnswerRating
  ratingDismissed?: boolean
}

/** Leaves out whatever is empty: the message is going to be stored. */
export function newAssistantMessage(role: ChatRole, content: string, extras: MessageExtras = {}): AssistantMessage {
  // Fields are picked by name, so a whole reply can be passed as `extras` without its answer or
  // quota ending up in the message. A count of 0 attachments is falsy and is left out as well.
  const { failed, icons, suggestions, actions, tours, splitDraft, attachments } = extras
  return {
    id: randomUuid(),
    role,
    content,
    ...(failed && { failed }),
    ...(icons && Object.keys(icons).length > 0 && { icons }),
    ...(suggestions?.length && { suggestions }),
    ...(actions?.length && { actions }),
    ...(tours?.length && { tours }),
    ...(splitDraft && { splitDraft }),
    ...(attachments && { attachments }),
  }
}

export function newAssistantChat(message: AssistantMessage): AssistantChat {
  const title = message.content.slice(0, CHAT_TITLE_MAX_LENGTH)
  return { id: randomUuid(), title, updatedAt: Date.now(), messages: [message] }
}

export function appendChatMessage(chat: AssistantChat, message: AssistantMessage): AssistantChat {
  return { ...chat, updatedAt: Date.now(), messages: [...chat.messages, message] }
}

/**
 * A title of nothing but spaces trims to nothing, and the chat then keeps its old one. `updatedAt`
 * stays as it was, since no message was added.
 */
export function renameChat(chat: AssistantChat, title: string): AssistantChat {
  return { ...chat, title: title.trim().slice(0, CHAT_TITLE_MAX_LENGTH) || chat.title }
}

export function withActionResult(
  chat: AssistantChat,
  messageId: string,
  token: string,
  result: AssistantActionResult,
): AssistantChat {
  // A second result for the same token replaces the first. An unknown `messageId` changes no
  // message.
  const messages = chat.messages.map((message) =>
    message.id === messageId ? { ...message, actionResults: { ...message.actionResults, [token]: result } } : message,
  )
  return { ...chat, messages }
}

export function awaitsRating({ rating, ratingDismissed, messages }: AssistantChat): boolean {
  // A chat whose only answers are failed ones has nothing to rate.
  return !rating && !ratingDismissed && messages.some(({ role, failed }) => role === ChatRole.ASSISTANT && !failed)
}
