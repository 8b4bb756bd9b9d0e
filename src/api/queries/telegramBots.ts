/*
 * Query options for the status of the clan's bot and of the signed-in user's party bot.
 */
import { queryOptions } from '@tanstack/react-query'
import { clanBotApi } from '../clanBot'
import { partyBotApi } from '../partyBot'
import { queryKeys } from '../queryKeys'
import { OWN_PARTY_ID } from './parties'

export const clanBotStatusQuery = queryOptions({
  queryKey: queryKeys.clanBotStatus,
  queryFn: () => clanBotApi.getStatus(),
})

export const ownPartyBotStatusQuery = queryOptions({
  queryKey: queryKeys.partyBotStatusOwn,
  // The fixed id makes the path /party-bot/own, so the user's party id need not be known first.
  queryFn: () => partyBotApi.getStatus({ params: { id: OWN_PARTY_ID } }),
})
