import { jsonEndpoint } from './endpoint'

export const aiAssistantApi = {
  ask: jsonEndpoint('post', '/ai-assistant/ask'),
  confirmAction: jsonEndpoint('post', '/ai-assistant/actions/confirm'),
  rate: jsonEndpoint('post', '/ai-assistant/ratings'),
  quota: jsonEndpoint('get', '/ai-assistant/quota'),
}
