/*
 * Types the requests to the assistant's routes. Confirming an action sends a token and nothing
 * else, so the caller has to keep that token rather than describe the action again.
 */
import { jsonEndpoint } from './endpoint'
import type {
  AssistantActionResult,
  AssistantAskRequest,
  AssistantQuota,
  AssistantRating,
  AssistantReply,
} from './records/assistant'

export const aiAssistantApi = {
  ask: jsonEndpoint<AssistantReply, { body: AssistantAskRequest }>('post', '/ai-assistant/ask'),
  confirmAction: jsonEndpoint<AssistantActionResult, { body: { token: string } }>(
    'post',
    '/ai-assistant/actions/confirm',
  ),
  rate: jsonEndpoint<unknown, { body: AssistantRating }>('post', '/ai-assistant/ratings'),
  quota: jsonEndpoint<AssistantQuota>('get', '/ai-assistant/quota'),
}
