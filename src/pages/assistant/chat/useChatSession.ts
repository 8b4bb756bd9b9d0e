/*
 * Runs the assistant's conversations on top of the stored chats and the pending screenshots. A
 * question is first recorded in the active chat, or in a new one, then sent; the reply, or an
 * error text in its place, is appended to that same chat by its id. `waitingId` is set for the
 * length of the request and blocks a second question. Leaving a chat remembers it, so that it can
 * be offered for rating.
 */
import { useQueryClient } from '@tanstack/react-query'
import { AI_QUESTION_MAX_LENGTH, ChatRole } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import { aiAssistantApi } from '@/api/aiAssistant'
import type { AssistantAskRequest } from '@/api/records/assistant'
import { i18n } from '@/locales/i18n'
import { quotaQuery } from '../queries'
import { usePendingScreenshots } from '../screenshots/usePendingScreenshots'
import { assistantErrorKey, requestWindow, toBotLanguage } from './askRules'
import { appendChatMessage, type AssistantMessage, awaitsRating, newAssistantChat, newAssistantMessage } from './chats'
import { useStoredChats } from './useStoredChats'

/** All that the panel remembers while it is closed: the conversations, the unsent question and the one under way. */
export function useChatSession() {
  const { t } = useTranslation()
  const { pathname, search } = useLocation()
  const queryClient = useQueryClient()
  const { chats, addChat, removeChat, updateChat } = useStoredChats()
  const screenshots = usePendingScreenshots()
  // Only the first render reads this: the panel starts on the first stored chat. With none stored
  // the id is undefined, and the next question opens a new chat.
  const [activeId, setActiveId] = useState(chats[0]?.id)
  const [waitingId, setWaitingId] = useState<string>()
  const [lastLeftId, setLastLeftId] = useState<string>()
  const [isHistoryShown, setHistoryShown] = useState(false)
  const [draft, setDraft] = useState('')

  const activeChat = chats.find((chat) => chat.id === activeId)
  // No question leaves before the last one is answered, nor without a screenshot that is still being made smaller.
  const isBusy = waitingId !== undefined || screenshots.isPreparing
  // The chat last left is offered only while it is still stored, is not open again and has an
  // answer without a rating.
  const chatToRate = chats.find((chat) => chat.id === lastLeftId && chat !== activeChat && awaitsRating(chat))

  async function fetchAnswer(body: AssistantAskRequest): Promise<AssistantMessage> {
    try {
      const reply = await aiAssistantApi.ask({ body })
      // Readers of `quotaQuery` see the new quota at once, without a request of their own.
      if (reply.quota) queryClient.setQueryData(quotaQuery.queryKey, reply.quota)
      return newAssistantMessage(ChatRole.ASSISTANT, reply.answer, reply)
    } catch (error) {
      // A failed request becomes a message instead of a rejection, so `sendQuestion` still goes on
      // to append it and to clear `waitingId`.
      return newAssistantMessage(ChatRole.ASSISTANT, i18n.t(assistantErrorKey(error)), { failed: true })
    }
  }

  /** Gives the id of the conversation that the question went into. */
  function recordQuestion(message: AssistantMessage): string {
    if (activeChat) {
      updateChat(activeChat.id, (chat) => appendChatMessage(chat, message))
      return activeChat.id
    }
    const chat = newAssistantChat(message)
    addChat(chat)
    setActiveId(chat.id)
    return chat.id
  }

  async function sendQuestion(text: string) {
    // Collected before `screenshots.clear()` below, because the request still needs them
    // afterwards.
    const images = screenshots.list.map(({ url }) => url)
    const fallback = images.length > 0 ? t('ai_assistant.images.default_question') : ''
    // Blank text with a screenshot becomes the default question; blank text alone sends nothing.
    // The cut comes last, so it holds for the default question too.
    const question = (text.trim() || fallback).slice(0, AI_QUESTION_MAX_LENGTH)
    if (!question || isBusy) return

    const message = newAssistantMessage(ChatRole.USER, question, { attachments: images.length })
    const chatId = recordQuestion(message)
    setWaitingId(chatId)
    setDraft('')
    screenshots.clear()

    // `activeChat` is still the one from the render that started this call and lacks the new
    // question, which is why `message` is added by hand. For a new chat the window holds that
    // message alone.
    const answer = await fetchAnswer({
      messages: requestWindow([...(activeChat?.messages ?? []), message]),
      language: toBotLanguage(i18n.language),
      page: pathname + search,
      ...(images.length > 0 && { images }),
    })
    // The user may have moved to another chat during the wait, so the answer goes by id. If the
    // chat has been removed meanwhile, no id matches and the answer is dropped.
    updateChat(chatId, (chat) => appendChatMessage(chat, answer))
    setWaitingId(undefined)
  }

  function openChat(id: string) {
    // Choosing the chat that is already open is not leaving it, so it must not become the one to
    // rate.
    if (id !== activeChat?.id) setLastLeftId(activeChat?.id)
    setActiveId(id)
    setHistoryShown(false)
  }

  function startNewChat() {
    setLastLeftId(activeChat?.id)
    setActiveId(undefined)
    setHistoryShown(false)
    setDraft('')
  }

  return {
    chats,
    activeChat,
    chatToRate,
    waitingId,
    isBusy,
    isHistoryShown,
    draft,
    screenshots,
    setHistoryShown,
    setDraft,
    sendQuestion,
    openChat,
    startNewChat,
    updateChat,
    removeChat,
  }
}

export type ChatSession = ReturnType<typeof useChatSession>
