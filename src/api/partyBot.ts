import { bytesEndpoint, jsonEndpoint } from './endpoint'

export const partyBotApi = {
  getStatus: jsonEndpoint('get', '/party-bot/:id'),
  getCode: jsonEndpoint('post', '/party-bot/:id/code'),
  getAvatar: bytesEndpoint('/party-bot/:id/avatar'),
  updateNotifications: jsonEndpoint('put', '/party-bot/:id/notifications'),
  unbind: jsonEndpoint('delete', '/party-bot/:id'),
  getReminderSchedules: jsonEndpoint('get', '/party-bot/:id/reminder-schedules'),
  updateReminderSchedule: jsonEndpoint('put', '/party-bot/:id/reminder-schedules/:weekday'),
  deleteReminderSchedule: jsonEndpoint('delete', '/party-bot/:id/reminder-schedules/:weekday'),
}
