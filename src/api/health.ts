import { jsonEndpoint } from './endpoint'

const reregisterWebhook = jsonEndpoint('post', '/healthcheck/webhook/:botType/reregister')

export const healthApi = {
  getHealth: jsonEndpoint('get', '/healthcheck'),
  reregisterWebhook: (botType: string) => reregisterWebhook({ params: { botType } }),
}
