/*
 * Turns the clan and party bot answers into one list of chats with a common shape. Clan bindings
 * come first, then the party's single chat if it is bound. The helpers below put scopes in a fixed
 * order and pick the language for an example.
 */
import { BotLanguage } from '@tarnwick/common'
import type { BoundChat, ClanBotStatus, ClanChatFlags, PartyBotStatus, PartyChatFlags } from '@/api/records/telegram'

export const BINDING_SCOPES = ['clan', 'party'] as const
export type BindingScope = (typeof BINDING_SCOPES)[number]

export type ChatFlag = keyof ClanChatFlags

/** "CLAN" is whichever language the clan has. */
export type LanguageChoice = BotLanguage | 'CLAN'

export interface TelegramChat {
  key: string
  scope: BindingScope
  /** Only clan chats have one. */
  bindingId?: number
  title: string
  topicName?: string
  language: BotLanguage
  followsClan: boolean
  flags: Partial<ClanChatFlags>
}

export const UNTITLED_CHAT = '—'

function describeChat(chat: BoundChat & PartyChatFlags) {
  const { notifyClanEventReminder, notifyWeeklyStats, notifyDropSplitPublished } = chat
  // An empty title also becomes the dash, which ChatAvatar compares with to choose its
  // placeholder.
  return {
    title: chat.chatTitle || UNTITLED_CHAT,
    topicName: chat.topicName ?? undefined,
    language: chat.language ?? BotLanguage.UK,
    followsClan: chat.languageFollowsClan,
    flags: { notifyClanEventReminder, notifyWeeklyStats, notifyDropSplitPublished },
  }
}

export function listChats(clan: ClanBotStatus | undefined, party: PartyBotStatus | undefined): TelegramChat[] {
  const clanChats = (clan?.bindings ?? []).map((binding): TelegramChat => {
    const chat = describeChat(binding)
    // Party answers carry no recruiting flag, which is why flags is Partial on the shared type.
    const flags = { ...chat.flags, notifyRecruiting: binding.notifyRecruiting }
    return { ...chat, key: `clan-${binding.id}`, scope: 'clan', bindingId: binding.id, flags }
  })
  return party?.isBound ? [...clanChats, { ...describeChat(party), key: 'party', scope: 'party' }] : clanChats
}

/** The scopes marked true, the clan's first. */
export const scopesWhere = (isOpen: Record<BindingScope, boolean>) => BINDING_SCOPES.filter((scope) => isOpen[scope])

/** The language in which a scope's example post is written. */
export function scopeLanguage(chats: TelegramChat[], scope: BindingScope): BotLanguage {
  // Tries the scope's own first chat, then the first chat of the list, then UK. With just a clan
  // chat bound, the party example is therefore written in that clan chat's language.
  return (chats.find((chat) => chat.scope === scope) ?? chats[0])?.language ?? BotLanguage.UK
}
