import type { CharacterClass } from '@tarnwick/common'

export interface GuideMark {
  type: string
  attrs?: Record<string, unknown>
}

export interface GuideNode {
  type?: string
  attrs?: Record<string, unknown>
  content?: GuideNode[]
  text?: string
  marks?: GuideMark[]
}

/** The editor's JSON document: a node of the type "doc". The server stores it without looking inside. */
export type GuideDocument = GuideNode

export interface GuideAuthor {
  id: number
  nickname: string
  login?: string | null
  avatar?: string | null
  class?: CharacterClass | null
}

/** What a guide's form edits. */
export interface GuideDetails {
  title: string
  description: string
  type: CharacterClass
  tags: string[]
  image?: string | null
  isPublished: boolean
}

export interface GuideDetailsRequest extends GuideDetails {
  image?: string
}

/** Counters and flags are worked out for the signed-in member. */
export interface Guide extends GuideDetails {
  id: number
  content: GuideDocument | null
  creator: GuideAuthor | null
  rating: number
  ratingCount: number
  currentUserRating: number | null
  views: number
  isSavedByCurrentUser: boolean
  /** A change by the assistant that has been neither kept nor undone. */
  assistantEdit: { editedAt: string } | null
  createdAt: string
}

export interface Comment {
  id: number
  userId: number
  user: GuideAuthor | null
  text: string
  likes: number
  isLikedByCurrentUser: boolean
  createdAt: string
}
