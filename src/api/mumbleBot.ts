/*
 * Typed calls that read and write the Mumble bot's setting and read its state; no path carries an
 * id.
 */
import { jsonEndpoint } from './endpoint'
import type { MumbleBotSetting, MumbleBotState, MumbleSettingAnswer } from './records/mumble'

export const mumbleBotApi = {
  getSetting: jsonEndpoint<MumbleSettingAnswer>('get', '/mumble-bot/setting'),
  updateSetting: jsonEndpoint<unknown, { body: MumbleBotSetting }>('put', '/mumble-bot/setting'),
  getState: jsonEndpoint<MumbleBotState>('get', '/mumble-bot/state'),
}
