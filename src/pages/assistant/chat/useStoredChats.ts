import { useEffect, useState } from 'react'
import { useStorageEvent } from '@/hooks/useStorageEvent'
import { assistantChatsKey, loadAssistantChats, saveAssistantChats } from '@/store/assistantChats'
import type { AssistantChat } from './chats'

const readStored = () => ({ chats: loadAssistantChats<AssistantChat>(), isChanged: false })

/** The user's conversations, kept in step with the device's storage and so with the other tabs. */
export function useStoredChats() {
  const [ownKey] = useState(assistantChatsKey)
  const [{ chats, isChanged }, setState] = useState(readStored)

  useEffect(() => {
    // Somebody else may have signed in from another tab; these conversations are not theirs.
    if (isChanged && assistantChatsKey() === ownKey) saveAssistantChats(chats)
  }, [chats, isChanged, ownKey])

  // The list is written whole: without reading the other tab's version first, our next write would erase it.
  useStorageEvent((key) => {
    if (ownKey && key === ownKey) setState(readStored())
  })

  function change(transform: (current: AssistantChat[]) => AssistantChat[]) {
    setState((current) => ({ chats: transform(current.chats), isChanged: true }))
  }

  return {
    chats,
    addChat: (chat: AssistantChat) => change((current) => [chat, ...current]),
    removeChat: (id: string) => change((current) => current.filter((chat) => chat.id !== id)),
    updateChat: (id: string, update: (chat: AssistantChat) => AssistantChat) =>
      change((current) => current.map((chat) => (chat.id === id ? update(chat) : chat))),
  }
}
