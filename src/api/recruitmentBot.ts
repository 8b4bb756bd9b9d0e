import { jsonEndpoint } from './endpoint'

const deleteBinding = jsonEndpoint('delete', '/recruitment-bot/binding/:id')

export const recruitmentBotApi = {
  getSetting: jsonEndpoint('get', '/recruitment-bot/setting'),
  getCode: jsonEndpoint('get', '/recruitment-bot/code'),
  unbindSingle: async (id: number | string): Promise<void> => {
    await deleteBinding({ params: { id } })
  },
  getStatistics: jsonEndpoint('get', '/recruiting/statistic'),
}
