import { useQuery, useQueryClient, type UseQueryResult } from '@tanstack/react-query'
import type { BotLanguage } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { invalidateKeys } from '@/api/invalidation'
import { OWN_PARTY_ID, partyQuery } from '@/api/queries/parties'
import { clanBotStatusQuery, ownPartyBotStatusQuery } from '@/api/queries/telegramBots'
import type { BotStatus, ClanChatUpdate } from '@/api/records/telegram'
import { useMutationWithToast } from '@/components/Toast/useMutationWithToast'
import { useToast } from '@/components/Toast/useToast'
import { useCurrentUser } from '@/hooks/useCurrentUser'
import { isClanLeadership, isPartyLeadership } from '@/store/roles'
import { CODE_POLL_INTERVAL_MS, pendingCodeOf } from '../binding/bindCode'
import {
  listChats,
  scopesWhere,
  type BindingScope,
  type ChatFlag,
  type LanguageChoice,
  type TelegramChat,
} from './chatList'
import { requestBindCode, unbindChat, updateChat, updateClanLanguage } from './scopeRequests'

/** The code is sent in Telegram, so asking again is the only way to learn of the new chat. */
const refetchInterval = ({ state }: { state: { data?: BotStatus } }) =>
  pendingCodeOf(state.data).code ? CODE_POLL_INTERVAL_MS : false

/** Also while a failed first read is tried again, so that the page and its open dialogs stay as they are. */
const hasFailed = ({ isError, isFetched, data }: UseQueryResult<BotStatus>) => isError || (isFetched && !data)

const STATUS_KEYS = [clanBotStatusQuery.queryKey, ownPartyBotStatusQuery.queryKey]

/** An answer replaces the whole chat, so a late one must not overtake the next. */
const IN_ORDER = { id: 'telegram-chats' }

function useChatActions() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const client = useQueryClient()

  const update = useMutationWithToast({
    scope: IN_ORDER,
    mutationFn: ({ chat, change }: { chat: TelegramChat; change: ClanChatUpdate }) => updateChat(client, chat, change),
    failure: ({ chat }) => `settings.${chat.scope}_telegram_bot.update_error`,
  })
  const clanLanguage = useMutationWithToast({
    scope: IN_ORDER,
    mutationFn: (language: BotLanguage) => updateClanLanguage(client, language),
    invalidates: STATUS_KEYS,
    failure: 'settings.clan_telegram_bot.update_error',
  })
  const code = useMutationWithToast({
    mutationFn: (scope: BindingScope) => requestBindCode(client, scope),
    failure: (scope) => `settings.${scope}_telegram_bot.get_code_error`,
  })

  return {
    toggle: (chat: TelegramChat, flag: ChatFlag, value: boolean) => update.mutate({ chat, change: { [flag]: value } }),
    setLanguage: (chat: TelegramChat, choice: LanguageChoice) =>
      update.mutate({ chat, change: choice === 'CLAN' ? { languageFollowsClan: true } : { language: choice } }),
    setClanLanguage: (language: BotLanguage) => clanLanguage.mutate(language),
    /** Never rejects: the outcome is a toast. */
    unbind: (chat: TelegramChat) =>
      unbindChat(client, chat)
        .then(
          () => showToast('success', t(`settings.${chat.scope}_telegram_bot.unbind_success`)),
          () => showToast('danger', t(`settings.${chat.scope}_telegram_bot.unbind_error`)),
        )
        .finally(() => invalidateKeys(client, STATUS_KEYS)),
    requestCode: (scope: BindingScope) => code.mutate(scope),
    isRequestingCode: code.isPending,
    isSaving: update.isPending || clanLanguage.isPending,
  }
}

/** The clan's chats and the own party's chat as one list, with all that can be done to them. */
export function useTelegramChats() {
  const showClan = isClanLeadership()
  const { user, isConfirmed } = useCurrentUser()
  const leadsParty = isPartyLeadership()
  const showParty = leadsParty && Boolean(user?.party)
  const clanBot = useQuery({ ...clanBotStatusQuery, enabled: showClan, refetchInterval })
  const partyBot = useQuery({ ...ownPartyBotStatusQuery, enabled: showParty, refetchInterval })
  const ownParty = useQuery({ ...partyQuery(OWN_PARTY_ID), enabled: showParty })

  // The cache may still hold a side that a change of role has closed.
  const clanStatus = showClan ? clanBot.data : undefined
  const partyStatus = showParty ? partyBot.data : undefined

  return {
    ...useChatActions(),
    showClan,
    showParty,
    isLoading:
      (leadsParty && !showParty && !isConfirmed) ||
      [clanBot, partyBot].some(({ isLoading, isFetched }) => isLoading && !isFetched),
    hasError: (showClan && hasFailed(clanBot)) || (showParty && hasFailed(partyBot)),
    party: showParty ? ownParty.data : undefined,
    chats: listChats(clanStatus, partyStatus),
    bindScopes: scopesWhere({ clan: showClan, party: showParty && !partyStatus?.isBound }),
    clanCode: pendingCodeOf(clanStatus),
    partyCode: pendingCodeOf(partyStatus),
    clanLanguage: clanStatus?.clanLanguage ?? partyStatus?.clanLanguage ?? null,
    botUsername: clanStatus?.botUsername ?? partyStatus?.botUsername ?? null,
  }
}

export type TelegramChatsState = ReturnType<typeof useTelegramChats>
