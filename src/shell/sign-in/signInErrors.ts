/*
 * Turns a failed sign-in call into the kind and the message key of a toast by looking up the
 * server's error code.
 */
import { ErrorCode } from '@tarnwick/common'
import { serverErrorCode } from '@/api/errors'
import type { MessageKey } from '@/locales/keys'

interface Refusal {
  type: 'danger' | 'warning'
  key: MessageKey
}

/**
 * `Partial` makes a lookup possibly undefined in the types, so the compiler insists on a fallback.
 */
const REFUSALS: Partial<Record<string, Refusal>> = {
  [ErrorCode.WRONG_TWO_FACTOR_CODE]: { type: 'danger', key: 'sign_in.two_factor.errors.wrong_code' },
  [ErrorCode.TWO_FACTOR_TICKET_INVALID]: { type: 'warning', key: 'sign_in.two_factor.errors.ticket' },
  [ErrorCode.USER_DOES_NOT_EXIST]: { type: 'danger', key: 'sign_in.errors.user_not_exists' },
  [ErrorCode.USER_IN_PENDING_STATUS]: { type: 'warning', key: 'sign_in.errors.user_pending' },
  [ErrorCode.USER_IN_UNACTIVE_STATUS]: { type: 'warning', key: 'sign_in.errors.user_inactive' },
  [ErrorCode.TOO_MANY_SIGN_IN_ATTEMPTS]: { type: 'warning', key: 'sign_in.errors.too_many_attempts' },
  [ErrorCode.SIGN_IN_BUSY]: { type: 'warning', key: 'sign_in.errors.busy' },
}

/**
 * An error without a server code, such as a lost connection, ends at the same generic message as a
 * code the table does not list.
 */
export function signInErrorToast(error: unknown): Refusal {
  return REFUSALS[serverErrorCode(error) ?? ''] ?? { type: 'danger', key: 'sign_in.errors.generic' }
}
