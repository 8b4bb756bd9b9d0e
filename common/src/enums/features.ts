/*
 * Names the features a clan can have, the states of a service request, and the values used by the
 * assistant's chat.
 */
import { enumOf, type ValueOf } from './enumOf'

/** A feature is on unless the clan lists it as disabled. */
export const Feature = enumOf([
  'DROP_SPLITTING',
  'PARTIES_STATISTICS',
  'ACTIVITIES',
  'PARTY_SETUP',
  'BOOST_CHECK',
  'LEADERSHIP',
  'RECRUITING',
  'CLAN_BUDGET',
  'GUIDES',
  'SKILLS',
  'MUMBLE',
  'AI_ASSISTANT',
])
export type Feature = ValueOf<typeof Feature>

export const ServiceRequestStatus = enumOf(['OFF', 'REQUESTED', 'ACTIVE'])
export type ServiceRequestStatus = ValueOf<typeof ServiceRequestStatus>

/**
 * Written out by hand because `enumOf` makes each value equal to its name, and these values are
 * lower case. `as const` keeps them literal, so that `ChatRole` is not just `string`.
 */
export const ChatRole = {
  USER: 'user',
  ASSISTANT: 'assistant',
} as const
export type ChatRole = ValueOf<typeof ChatRole>

export const AnswerRating = enumOf(['UP', 'DOWN'])
export type AnswerRating = ValueOf<typeof AnswerRating>

export const AssistantAction = enumOf(['CREATE_EVENT', 'BOOK_SPOT', 'SEND_REMINDER', 'SEND_FEEDBACK'])
export type AssistantAction = ValueOf<typeof AssistantAction>
