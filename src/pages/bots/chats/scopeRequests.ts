import type { QueryClient } from '@tanstack/react-query'
import { clanBotApi } from '@/api/clanBot'
import { partyBotApi } from '@/api/partyBot'
import { OWN_PARTY_ID } from '@/api/queries/parties'
import { clanBotStatusQuery, ownPartyBotStatusQuery } from '@/api/queries/telegramBots'
import type { ClanChatUpdate } from '@/api/records/telegram'
import type { BindingScope, TelegramChat } from './chatList'

const clanKey = clanBotStatusQuery.queryKey
const partyKey = ownPartyBotStatusQuery.queryKey
const ownParty = { id: OWN_PARTY_ID }

// Every write below cancels a poll that is under way, since its older answer would undo the change on screen.

export async function updateChat(client: QueryClient, { bindingId }: TelegramChat, change: ClanChatUpdate) {
  if (bindingId === undefined) {
    const { notifyRecruiting: _clanOnly, ...body } = change
    const status = await partyBotApi.updateNotifications({ params: ownParty, body })
    await client.cancelQueries({ queryKey: partyKey })
    client.setQueryData(partyKey, status)
    return
  }
  const updated = await clanBotApi.updateNotifications({ params: { id: bindingId }, body: change })
  await client.cancelQueries({ queryKey: clanKey })
  client.setQueryData(
    clanKey,
    (status) =>
      status && { ...status, bindings: status.bindings.map((old) => (old.id === updated.id ? updated : old)) },
  )
}

/** Caching the code is what starts the polling. */
export async function requestBindCode(client: QueryClient, scope: BindingScope) {
  const isClan = scope === 'clan'
  const { code, expiresAt } = await (isClan ? clanBotApi.getCode() : partyBotApi.getCode({ params: ownParty }))
  const pending = { pendingCode: code, pendingCodeExpiresAt: expiresAt }
  await client.cancelQueries({ queryKey: isClan ? clanKey : partyKey })
  if (isClan)
    client.setQueryData(clanKey, (status) => ({
      bindings: [],
      clanLanguage: null,
      botUsername: null,
      ...status,
      ...pending,
    }))
  else client.setQueryData(partyKey, (status) => status && { ...status, ...pending })
}

export async function unbindChat(client: QueryClient, { bindingId }: TelegramChat) {
  const isClan = bindingId !== undefined
  await (isClan ? clanBotApi.unbind({ params: { id: bindingId } }) : partyBotApi.unbind({ params: ownParty }))
  await client.invalidateQueries({ queryKey: isClan ? clanKey : partyKey })
}
