/*
 * Typed calls for one party's bot: its status, bind code, avatar, notifications and reminder
 * schedules, each addressed by the party's id.
 */
import { bytesEndpoint, jsonEndpoint } from './endpoint'
import type { DataList } from './paging'
import type { BindCode, PartyBotStatus, PartyChatUpdate, ReminderInput, ReminderSchedule } from './records/telegram'

/**
 * getCode is a POST despite its name, so it is an action and not a read to repeat at will. A
 * reminder schedule has no id of its own: party and weekday address it.
 */
export const partyBotApi = {
  getStatus: jsonEndpoint<PartyBotStatus>('get', '/party-bot/:id'),
  getCode: jsonEndpoint<BindCode>('post', '/party-bot/:id/code'),
  getAvatar: bytesEndpoint('/party-bot/:id/avatar'),
  updateNotifications: jsonEndpoint<PartyBotStatus, { body: PartyChatUpdate }>('put', '/party-bot/:id/notifications'),
  unbind: jsonEndpoint('delete', '/party-bot/:id'),
  getReminderSchedules: jsonEndpoint<DataList<ReminderSchedule>>('get', '/party-bot/:id/reminder-schedules'),
  updateReminderSchedule: jsonEndpoint<unknown, { body: ReminderInput }>(
    'put',
    '/party-bot/:id/reminder-schedules/:weekday',
  ),
  deleteReminderSchedule: jsonEndpoint('delete', '/party-bot/:id/reminder-schedules/:weekday'),
}
