/*
 * Defines the queries for the assistant's quota and the user's own feedback, so that everyone who
 * reads or updates them shares one cache key.
 */
import { queryOptions } from '@tanstack/react-query'
import { aiAssistantApi } from '@/api/aiAssistant'
import { userFeedbackApi } from '@/api/userFeedback'

const ASSISTANT_QUOTA_KEY = ['ai-assistant-quota']
const MY_FEEDBACK_KEY = ['user-feedback', 'mine']

export const quotaQuery = queryOptions({
  queryKey: ASSISTANT_QUOTA_KEY,
  queryFn: () => aiAssistantApi.quota(),
  meta: { isOptional: true },
})

export const myFeedbackQuery = queryOptions({ queryKey: MY_FEEDBACK_KEY, queryFn: () => userFeedbackApi.mine() })
