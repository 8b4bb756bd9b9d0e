import { type ApiErrorBody, ErrorCode } from '@tarnwick/common'
import { isAxiosError } from 'axios'
import type { MessageKey } from '@/locales/i18n'

const MAX_QUERY_RETRIES = 3

/** From the server's error code to the text that explains it. */
export type ErrorKeyTable = Readonly<Partial<Record<string, MessageKey>>>

/** Nothing for a failure without an answer: the network, a cancellation, an exception of the page's own. */
export function serverErrorStatus(error: unknown): number | undefined {
  return isAxiosError(error) ? error.response?.status : undefined
}

export function serverErrorCode(error: unknown): string | undefined {
  const code = isAxiosError<ApiErrorBody | null>(error) ? error.response?.data?.message : undefined
  return typeof code === 'string' ? code : undefined
}

/**
 * No answer, or the server's own fault: unlike a refusal, it may pass. So may what a protection service on the way
 * says: too many requests, or a 403 without a code, which the server's own refusals always have.
 */
export function isOutage(error: unknown): boolean {
  const status = serverErrorStatus(error) ?? 500
  return status >= 500 || status === 429 || (status === 403 && !serverErrorCode(error))
}

export function isServerBusy(error: unknown): boolean {
  return serverErrorStatus(error) === 429 && serverErrorCode(error) === ErrorCode.SIGN_IN_BUSY
}

/** The retry rule of every query. That a record is gone is a proper answer, which asking again would only delay. */
export function shouldRetryQuery(failureCount: number, error: unknown): boolean {
  return failureCount < MAX_QUERY_RETRIES && serverErrorStatus(error) !== 404
}

/** With an empty fallback, an empty `key` tells the caller to show a message of its own. */
export function errorToToast<Fallback extends MessageKey | ''>(
  error: unknown,
  keysByCode: ErrorKeyTable | undefined,
  fallbackKey: Fallback,
): { type: 'warning' | 'danger'; key: MessageKey | Fallback } {
  if (isServerBusy(error)) return { type: 'warning', key: 'common.server_busy' }
  const code = serverErrorCode(error)
  const key = code && keysByCode && Object.hasOwn(keysByCode, code) ? keysByCode[code] : undefined
  return { type: 'danger', key: key ?? fallbackKey }
}
