import { enumOf, type ValueOf } from './enumOf'

/** The kind of a clan setting; the bot members also name the bot in request paths. */
export const SettingType = enumOf([
  'EVENTS_CREATE_SCHEDULE',
  'TARNWICK_BOT',
  'CLAN_DATA',
  'TG_TARNWICK_BOT',
  'TG_RECRUITMENT_BOT',
  'MUMBLE_BOT',
  'DROP_SPLITTING_COLUMNS',
  'DISCHARGE_GROUP_COLORS',
  'DAMAGE_COEFFICIENTS',
])
export type SettingType = ValueOf<typeof SettingType>

/** The language of texts the server writes: bot messages and assistant answers. */
export const BotLanguage = enumOf(['UK', 'EN', 'RU'])
export type BotLanguage = ValueOf<typeof BotLanguage>

export const TelegramMessageKind = {
  STATS: 'stats',
  DROP_SPLIT: 'dropsplit',
} as const
export type TelegramMessageKind = ValueOf<typeof TelegramMessageKind>

export const ChatScope = enumOf(['USER_CHAT', 'PARTY_CHAT', 'CLAN_CHAT'])
export type ChatScope = ValueOf<typeof ChatScope>

export const BotNotificationKind = enumOf(['CLAN_EVENT_REMINDER', 'DROP_SPLITTING_NOTIFICATION'])
export type BotNotificationKind = ValueOf<typeof BotNotificationKind>

export const ServiceHealth = {
  UP: 'up',
  DOWN: 'down',
} as const
export type ServiceHealth = ValueOf<typeof ServiceHealth>
