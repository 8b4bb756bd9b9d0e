/*
 * Two-factor requests for the signed-in account, built once for clan users and once for admins.
 */
import { jsonEndpoint } from './endpoint'
import type { IssuedRecoveryCodes, TwoFactorSetup, TwoFactorState } from './records/signIn'

/**
 * Every path hangs off `base`, as in `/users/me/2fa/setup`. `startSetup` supplies the secret whose
 * code `enable` then takes; `disable` wants the password besides a code.
 */
function twoFactorApi(base: string) {
  return {
    getStatus: jsonEndpoint<TwoFactorState>('get', base),
    startSetup: jsonEndpoint<TwoFactorSetup>('post', `${base}/setup`),
    enable: jsonEndpoint<IssuedRecoveryCodes, { body: { code: string } }>('post', `${base}/enable`),
    disable: jsonEndpoint<unknown, { body: { password: string; code: string } }>('post', `${base}/disable`),
    regenerateRecoveryCodes: jsonEndpoint<IssuedRecoveryCodes, { body: { code: string } }>(
      'post',
      `${base}/recovery-codes`,
    ),
  }
}

export type TwoFactorApi = ReturnType<typeof twoFactorApi>

export const userTwoFactorApi = twoFactorApi('/users/me/2fa')
export const adminTwoFactorApi = twoFactorApi('/admin/me/2fa')
