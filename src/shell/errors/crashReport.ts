import { FeedbackType } from '@tarnwick/common'
import type { ErrorInfo } from 'react'
import { userFeedbackApi } from '@/api/userFeedback'
import { APP_VERSION } from '@/utils/config'

/** How Chromium, WebKit and Gecko word a module that could not be fetched, and how the bundler words a style sheet. */
const CHUNK_FAILURE =
  /Failed to fetch dynamically imported module|Importing a module script failed|error loading dynamically imported module|Unable to preload CSS/i

const toError = (thrown: unknown) => (thrown instanceof Error ? thrown : new Error(String(thrown)))

export function isChunkLoadError(thrown: unknown): boolean {
  return CHUNK_FAILURE.test(toError(thrown).message)
}

/** Best effort: a report that fails must not become a second failure. */
export function reportCrash(thrown: unknown, { componentStack }: ErrorInfo) {
  const { message, stack } = toError(thrown)
  const body = {
    type: FeedbackType.BUG,
    title: `Crash: ${message}`,
    description: 'Automatic error report from ErrorBoundary',
    errorStack: `${stack ?? ''}\n\nComponent Stack:${componentStack ?? ''}`,
    userAgent: navigator.userAgent,
    appVersion: APP_VERSION,
  }
  userFeedbackApi.create({ body }).catch(() => {})
}
