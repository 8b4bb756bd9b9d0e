import type { FeedbackStatus, FeedbackType } from '@tarnwick/common'
import type { ReactNode } from 'react'
import { IconBan } from '@/components/icons/IconBan'
import { IconCheck } from '@/components/icons/IconCheck'
import { IconHourglass } from '@/components/icons/IconHourglass'
import { IconInbox } from '@/components/icons/IconInbox'
import type { Tone } from '@/components/styles/tone'

export const FEEDBACK_STATUS_STYLE: Record<FeedbackStatus, { color: Tone; icon: ReactNode }> = {
  PENDING: { color: 'warning', icon: <IconInbox /> },
  IN_PROGRESS: { color: 'info', icon: <IconHourglass /> },
  RESOLVED: { color: 'success', icon: <IconCheck /> },
  DISMISSED: { color: 'default', icon: <IconBan /> },
}

export const FEEDBACK_TYPE_TONES: Record<FeedbackType, Tone> = { BUG: 'danger', FEATURE: 'info', OTHER: 'warning' }
