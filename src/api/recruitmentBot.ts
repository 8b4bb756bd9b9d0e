/*
 * Requests about the recruitment bot's setting, bind code and binding, plus the recruitment
 * figures.
 */
import { jsonEndpoint } from './endpoint'
import type { RecruitmentStatistics } from './records/recruiting'
import type { ClanSetting } from './records/setting'
import type { BindCode } from './records/telegram'

const deleteBinding = jsonEndpoint('delete', '/recruitment-bot/binding/:id')

export const recruitmentBotApi = {
  getSetting: jsonEndpoint<ClanSetting<'TG_RECRUITMENT_BOT'>>('get', '/recruitment-bot/setting'),
  getCode: jsonEndpoint<BindCode>('get', '/recruitment-bot/code'),
  // Takes a bare id, fills it into the path and drops the answer, so callers only learn success or
  // failure.
  unbindSingle: async (id: number | string): Promise<void> => {
    await deleteBinding({ params: { id } })
  },
  getStatistics: jsonEndpoint<RecruitmentStatistics>('get', '/recruiting/statistic'),
}
