import type { AnswerRating, AssistantAction, BotLanguage, ChatRole, FeedbackType, TourId } from '@tarnwick/common'
import type { DropSplitSettings } from './dropSplit'

export interface AssistantAskRequest {
  messages: { role: ChatRole; content: string }[]
  language: BotLanguage
  /** The route the user is on, with its query. */
  page: string
  /** WebP data URLs. */
  images?: string[]
}

/** Today's questions. */
export interface AssistantQuota {
  used: number
  limit: number
}

/** From the name of a data-icon token ("i1") to its picture. */
export type AnswerIcons = Record<string, string>

export interface AssistantReply {
  answer: string
  icons: AnswerIcons
  suggestions: string[]
  actions: AssistantActionProposal[]
  tours: TourId[]
  splitDraft?: DropSplitSettings | null
  quota?: AssistantQuota | null
}

/** For display only: the server knows what to do from the token. */
export type AssistantActionDetails =
  | { kind: 'CREATE_EVENT'; title: string; type: string; date: string; time: string; description: string }
  | { kind: 'BOOK_SPOT'; spot: string; location: string; party: string; from: string; to: string }
  | { kind: 'SEND_REMINDER'; recipients: string[]; unreachable: string[]; text: string }
  | { kind: 'SEND_FEEDBACK'; feedbackType: FeedbackType; title: string; description: string }

export interface AssistantActionProposal {
  token: string
  details: AssistantActionDetails
}

export interface AssistantActionResult {
  kind: AssistantAction
  /** How many people a reminder reached. */
  sent?: number | null
  /** The route where the result can be seen. */
  link?: string | null
}

export interface AssistantRating {
  conversationId: string
  title: string
  transcript: string
  rating: AnswerRating
}

/** A rating as the console lists it. */
export interface AssistantRatingRow extends Omit<AssistantRating, 'conversationId'> {
  id: number
  updatedAt: string
  tenantSlug: string
  userNickname: string
}

/** Questions a day per person; null leaves the server's default. */
export interface AssistantLimits {
  clanLeader: number | null
  partyLeader: number | null
  member: number | null
}
