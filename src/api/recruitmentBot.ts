import { jsonEndpoint } from './endpoint'
import type { RecruitmentStatistics } from './records/recruiting'

const deleteBinding = jsonEndpoint('delete', '/recruitment-bot/binding/:id')

export const recruitmentBotApi = {
  getSetting: jsonEndpoint('get', '/recruitment-bot/setting'),
  getCode: jsonEndpoint('get', '/recruitment-bot/code'),
  unbindSingle: async (id: number | string): Promise<void> => {
    await deleteBinding({ params: { id } })
  },
  getStatistics: jsonEndpoint<RecruitmentStatistics>('get', '/recruiting/statistic'),
}
