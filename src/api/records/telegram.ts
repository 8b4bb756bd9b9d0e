import type { BotLanguage } from '@tarnwick/common'

export interface PartyChatFlags {
  notifyClanEventReminder: boolean
  notifyWeeklyStats: boolean
  notifyDropSplitPublished: boolean
}

export interface ClanChatFlags extends PartyChatFlags {
  notifyRecruiting: boolean
}

export interface ChatLanguage {
  /** The clan's language while `languageFollowsClan` is set; null if it has chosen none. */
  language: BotLanguage | null
  languageFollowsClan: boolean
}

export interface BoundChat extends ChatLanguage {
  /** May be empty. */
  chatTitle: string
  /** The forum topic the chat was bound in; null for a whole group. */
  topicName: string | null
}

export interface ChatBinding extends BoundChat, ClanChatFlags {
  id: number
}

export interface BotStatus {
  clanLanguage: BotLanguage | null
  /** Without the "@". */
  botUsername: string | null
  pendingCode: string | null
  pendingCodeExpiresAt: string | null
}

export interface ClanBotStatus extends BotStatus {
  bindings: ChatBinding[]
}

export interface PartyBotStatus extends BotStatus, BoundChat, PartyChatFlags {
  isBound: boolean
}

export type ClanChatUpdate = Partial<ClanChatFlags & ChatLanguage>
export type PartyChatUpdate = Partial<PartyChatFlags & ChatLanguage>

export interface BindCode {
  code: string
  expiresAt: string
}

export interface ReminderInput {
  hour: number
  minute: number
  pinMessage: boolean
  unpinAfterEvent: boolean
  template: string
  imageUrl: string | null
}

export interface ReminderSchedule extends ReminderInput {
  /** 0 is Monday, 6 is Sunday. */
  weekday: number
}
