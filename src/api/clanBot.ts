import { bytesEndpoint, jsonEndpoint } from './endpoint'

export const clanBotApi = {
  getStatus: jsonEndpoint('get', '/clan-bot'),
  getCode: jsonEndpoint('post', '/clan-bot/code'),
  getPreviewImages: jsonEndpoint('get', '/clan-bot/preview-images'),
  getBotAvatar: bytesEndpoint('/clan-bot/bot-avatar'),
  getAvatar: bytesEndpoint('/clan-bot/:id/avatar'),
  updateLanguage: jsonEndpoint('put', '/clan-bot/language'),
  updateNotifications: jsonEndpoint('put', '/clan-bot/:id/notifications'),
  unbind: jsonEndpoint('delete', '/clan-bot/:id'),
  getReminderSchedules: jsonEndpoint('get', '/clan-bot/reminder-schedules'),
  updateReminderSchedule: jsonEndpoint('put', '/clan-bot/reminder-schedules/:weekday'),
  deleteReminderSchedule: jsonEndpoint('delete', '/clan-bot/reminder-schedules/:weekday'),
}
