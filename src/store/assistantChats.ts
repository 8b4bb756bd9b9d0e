/*
 * Keeps the assistant's chats in storage, in a separate list for each tenant and user. Loading and
 * saving build the same key from the session, and without a stored user the one gives an empty
 * list and the other does nothing.
 */
import { isRecord } from '@/utils/validators'
import { getStoredUser, getTenant } from './session'
import { readJson, writeJson } from './storage'
import { STORAGE_KEYS } from './storageKeys'

export const MAX_STORED_CHATS = 30
const MAX_STORED_MESSAGES = 60

/** What the store needs of a chat; the assistant's own record has more. */
interface StoredChat {
  updatedAt: number
  messages: readonly unknown[]
}

export function assistantChatsKey(): string | null {
  const user = getStoredUser()
  // The tenant is part of the key because a user's id alone may repeat in another clan's space.
  // With no tenant its place stays empty, so for user 7 the key ends in `::::7`.
  return user ? `${STORAGE_KEYS.AI_ASSISTANT_CHATS}::${getTenant()?.slug ?? ''}::${user.id}` : null
}

export function loadAssistantChats<Chat extends StoredChat>(): Chat[] {
  const key = assistantChatsKey()
  const stored = key && readJson(key)
  // Anything but a list counts as no chats, and an entry without a list of messages is dropped,
  // since saving slices that list.
  return Array.isArray(stored) ? stored.filter((chat) => isRecord(chat) && Array.isArray(chat.messages)) : []
}

/** Stores the newest chats, each with its last messages. */
export function saveAssistantChats(chats: readonly StoredChat[]): void {
  const key = assistantChatsKey()
  if (!key) return
  // `toSorted` leaves the caller's list in its order. Of 31 chats, the one with the smallest
  // `updatedAt` is not stored.
  const newest = chats.toSorted((a, b) => b.updatedAt - a.updatedAt).slice(0, MAX_STORED_CHATS)
  writeJson(
    key,
    newest.map((chat) => ({ ...chat, messages: chat.messages.slice(-MAX_STORED_MESSAGES) })),
  )
}
