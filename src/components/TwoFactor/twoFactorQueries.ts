/*
 * Reads a two-factor status through React Query and turns the outcome of an action into a
 * translated toast. The caller's source supplies both the request and the cache key, so one hook
 * serves either kind of account. A failure goes from server code to message key to toast.
 */
import { useQuery, type QueryKey } from '@tanstack/react-query'
import { ErrorCode } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { serverErrorCode } from '@/api/errors'
import type { TwoFactorApi } from '@/api/twoFactor'
import { useToast } from '@/components/Toast/useToast'
import type { MessageKey } from '@/locales/keys'

/** Whose two-factor sign-in it is: a user's or the system administrator's. */
export interface TwoFactorSource {
  api: TwoFactorApi
  /**
   * Sources with different accounts need different keys, or one would show the other's cached
   * status.
   */
  queryKey: QueryKey
}

const ERROR_KEYS: Partial<Record<string, MessageKey>> = {
  [ErrorCode.WRONG_TWO_FACTOR_CODE]: 'two_factor.toast.wrong_code',
  [ErrorCode.WRONG_CURRENT_PASSWORD]: 'two_factor.toast.wrong_password',
  [ErrorCode.TWO_FACTOR_NOT_CONFIGURED]: 'two_factor.toast.not_configured',
}

/**
 * An error without a code, or with one not listed above, gets the general message.
 */
function twoFactorErrorKey(error: unknown): MessageKey {
  return ERROR_KEYS[serverErrorCode(error) ?? ''] ?? 'two_factor.toast.error'
}

export function useTwoFactorState({ api, queryKey }: TwoFactorSource) {
  return useQuery({ queryKey, queryFn: () => api.getStatus() }).data
}

export function useTwoFactorToasts() {
  const { t } = useTranslation()
  const { showToast } = useToast()

  return {
    showSuccess: (key: MessageKey) => showToast('success', t(key)),
    showFailure: (error: unknown) => showToast('danger', t(twoFactorErrorKey(error))),
  }
}
