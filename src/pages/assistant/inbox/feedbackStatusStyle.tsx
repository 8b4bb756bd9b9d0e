/*
 * Decides how feedback statuses and types look, in tables that the inbox's components look up.
 */
import { FeedbackStatus, type FeedbackType } from '@tarnwick/common'
import type { ReactNode } from 'react'
import { IconBan } from '@/components/icons/IconBan'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconHourglass } from '@/components/icons/IconHourglass'
import { IconInbox } from '@/components/icons/IconInbox'
import type { Tone } from '@/components/styles/tone'

/**
 * The `Record` type makes the compiler ask for an entry when a status is added to the enum.
 */
export const FEEDBACK_STATUS_STYLE: Record<FeedbackStatus, { color: Tone; icon: ReactNode }> = {
  PENDING: { color: 'warning', icon: <IconInbox /> },
  IN_PROGRESS: { color: 'info', icon: <IconHourglass /> },
  RESOLVED: { color: 'success', icon: <IconCheck /> },
  DISMISSED: { color: 'default', icon: <IconBan /> },
}

/** What a status is drawn as: one that this version does not know yet counts as new. */
export function knownFeedbackStatus(status: FeedbackStatus): FeedbackStatus {
  // `hasOwn` looks at the table's own keys only, so an inherited name such as "toString" gives
  // PENDING too.
  return Object.hasOwn(FEEDBACK_STATUS_STYLE, status) ? status : FeedbackStatus.PENDING
}

export const FEEDBACK_TYPE_TONES: Record<FeedbackType, Tone> = { BUG: 'danger', FEATURE: 'info', OTHER: 'warning' }
