/*
 * Sends each change to the clan or party bot API, then passes the result to applyAnswer with the
 * key of the matching status. The request is awaited first, so a rejected one never reaches the
 * cache step. A chat without a bindingId goes to the party side, because listChats sets that id
 * for clan chats alone.
 */
import type { QueryClient } from '@tanstack/react-query'
import type { BotLanguage } from '@tarnwick/common'
import { clanBotApi } from '@/api/clanBot'
import { applyAnswer } from '@/api/invalidation'
import { partyBotApi } from '@/api/partyBot'
import { OWN_PARTY_ID } from '@/api/queries/parties'
import { clanBotStatusQuery, ownPartyBotStatusQuery } from '@/api/queries/telegramBots'
import type { BoundChat, ClanChatUpdate } from '@/api/records/telegram'
import type { BindingScope, TelegramChat } from './chatList'

const clanKey = clanBotStatusQuery.queryKey
const partyKey = ownPartyBotStatusQuery.queryKey
const ownParty = { id: OWN_PARTY_ID }

export async function updateChat(client: QueryClient, { bindingId }: TelegramChat, change: ClanChatUpdate) {
  if (bindingId === undefined) {
    // The party body must not carry the recruiting flag, so it is split off here. The answer is a
    // whole party status and takes the place of the old one.
    const { notifyRecruiting: _clanOnly, ...body } = change
    const status = await partyBotApi.updateNotifications({ params: ownParty, body })
    return applyAnswer(client, partyKey, () => status)
  }
  // The answer is a single binding, swapped in by id: with bindings 4 and 7 and an update of 7,
  // binding 4 keeps its object and its place.
  const updated = await clanBotApi.updateNotifications({ params: { id: bindingId }, body: change })
  return applyAnswer(
    client,
    clanKey,
    (status) =>
      status && { ...status, bindings: status.bindings.map((old) => (old.id === updated.id ? updated : old)) },
  )
}

export async function updateClanLanguage(client: QueryClient, language: BotLanguage) {
  await clanBotApi.updateLanguage({ body: { language } })
  // Chats with a language of their own pass through unchanged. The party status is itself a chat,
  // so the same function serves it below.
  const follow = <Chat extends BoundChat>(chat: Chat) => (chat.languageFollowsClan ? { ...chat, language } : chat)
  await applyAnswer(
    client,
    clanKey,
    (status) => status && { ...status, clanLanguage: language, bindings: status.bindings.map(follow) },
  )
  await applyAnswer(client, partyKey, (status) => status && { ...follow(status), clanLanguage: language })
}

/** Caching the code is what starts the polling. */
export async function requestBindCode(client: QueryClient, scope: BindingScope) {
  const isClan = scope === 'clan'
  const { code, expiresAt } = await (isClan ? clanBotApi.getCode() : partyBotApi.getCode({ params: ownParty }))
  const pending = { pendingCode: code, pendingCodeExpiresAt: expiresAt }
  if (!isClan) return applyAnswer(client, partyKey, (status) => status && { ...status, ...pending })
  // The clan status may still be absent, and the code has to be stored even then. The spread order
  // matters: a real status overrides these defaults, and the new code overrides both.
  const unknown = { bindings: [], clanLanguage: null, botUsername: null }
  return applyAnswer(client, clanKey, (status) => ({ ...unknown, ...status, ...pending }))
}

export async function unbindChat(client: QueryClient, { bindingId }: TelegramChat) {
  if (bindingId === undefined) {
    await partyBotApi.unbind({ params: ownParty })
    // Clearing isBound is enough to take the party chat out of listChats.
    return applyAnswer(client, partyKey, (status) => status && { ...status, isBound: false })
  }
  await clanBotApi.unbind({ params: { id: bindingId } })
  return applyAnswer(
    client,
    clanKey,
    (status) => status && { ...status, bindings: status.bindings.filter(({ id }) => id !== bindingId) },
  )
}
