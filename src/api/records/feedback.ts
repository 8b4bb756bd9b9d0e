/*
 * Types for feedback as it is sent and as it is read back with its status, both sharing one
 * attachment shape.
 */
import type { AttachmentKind, FeedbackStatus, FeedbackType } from '@tarnwick/common'

export interface FeedbackAttachment {
  kind: AttachmentKind
  url: string
  name: string
}

export interface NewFeedbackRequest {
  type: FeedbackType
  title: string
  description: string
  attachments?: FeedbackAttachment[]
  userAgent?: string
  appVersion?: string
  /** Only in crash reports. */
  errorStack?: string
}

/**
 * Takes over just these three fields; the other shared ones are declared again because here they
 * may also be null, which the type for sending does not allow.
 */
export interface FeedbackRequest extends Pick<NewFeedbackRequest, 'type' | 'title' | 'description'> {
  id: number
  status: FeedbackStatus
  createdAt: string
  attachments?: FeedbackAttachment[] | null
  /** Oldest first; the first entry is the request's creation. */
  statusHistory: { status: FeedbackStatus; at: string }[]
  userAgent?: string | null
  appVersion?: string | null
  errorStack?: string | null
  tenantSlug?: string | null
  userNickname?: string | null
  userLogin?: string | null
  serverVersion?: string | null
}
