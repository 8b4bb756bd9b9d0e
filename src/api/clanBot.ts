/*
 * Types the requests for the clan's Telegram bot, its bound chats and its reminder schedules.
 * Avatars are fetched as bytes, while the preview images arrive as strings inside a JSON answer.
 */
import type { BotLanguage, TelegramMessageKind } from '@tarnwick/common'
import { bytesEndpoint, jsonEndpoint } from './endpoint'
import type { DataList } from './paging'
import type {
  BindCode,
  ChatBinding,
  ClanBotStatus,
  ClanChatUpdate,
  ReminderInput,
  ReminderSchedule,
} from './records/telegram'

/**
 * getCode is a post despite its name. Reminder schedules are keyed by weekday instead of an id and
 * have no post to create one, so saving goes through the put for that day.
 */
export const clanBotApi = {
  getStatus: jsonEndpoint<ClanBotStatus>('get', '/clan-bot'),
  getCode: jsonEndpoint<BindCode>('post', '/clan-bot/code'),
  getPreviewImages: jsonEndpoint<{ images: string[] }, { query: { kind: TelegramMessageKind; language: BotLanguage } }>(
    'get',
    '/clan-bot/preview-images',
  ),
  getBotAvatar: bytesEndpoint('/clan-bot/bot-avatar'),
  getAvatar: bytesEndpoint('/clan-bot/:id/avatar'),
  updateLanguage: jsonEndpoint<unknown, { body: { language: BotLanguage } }>('put', '/clan-bot/language'),
  updateNotifications: jsonEndpoint<ChatBinding, { body: ClanChatUpdate }>('put', '/clan-bot/:id/notifications'),
  unbind: jsonEndpoint('delete', '/clan-bot/:id'),
  getReminderSchedules: jsonEndpoint<DataList<ReminderSchedule>>('get', '/clan-bot/reminder-schedules'),
  updateReminderSchedule: jsonEndpoint<unknown, { body: ReminderInput }>(
    'put',
    '/clan-bot/reminder-schedules/:weekday',
  ),
  deleteReminderSchedule: jsonEndpoint('delete', '/clan-bot/reminder-schedules/:weekday'),
}
