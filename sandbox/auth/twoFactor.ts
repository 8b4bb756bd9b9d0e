/*
 * Serves the same two-factor routes under two base paths, with the user's recoveryCodes as the
 * state behind them: a list that is present, even an empty one, counts as enabled. Enabling and
 * renewing share one handler, which demands a code through spendCode before it writes a new list.
 * Disabling demands the password too, and removes the list.
 */
import { randomInt } from 'node:crypto'
import { ErrorCode } from '@tarnwick/common'
import type { IssuedRecoveryCodes, TwoFactorSetup, TwoFactorState } from '@/api/records/signIn'
import { TWO_FACTOR_CODE } from '../accounts'
import { createRoutes, done, refuse, type Call } from '../core/http'
import type { StoredUser } from '../core/model'

const BASE32 = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567'
/**
 * randomInt leaves its upper bound out, so the index runs from 0 to 31 and stays within the 32
 * characters.
 */
const randomText = (length: number) => Array.from({ length }, () => BASE32[randomInt(BASE32.length)]).join('')

/** Accepts the app's code, blanks aside, or uses up a recovery code; refuses anything else. */
export function spendCode(user: StoredUser, code: string): void {
  if (code.replace(/\s/g, '') === TWO_FACTOR_CODE) return
  if (!user.recoveryCodes?.includes(code)) refuse(400, ErrorCode.WRONG_TWO_FACTOR_CODE)
  // Dropping the code keeps it from working twice. Spending the last one leaves an empty array,
  // which is truthy, so two-factor stays enabled with 0 codes left.
  user.recoveryCodes = user.recoveryCodes.filter((unused) => unused !== code)
}

async function issueRecoveryCodes(c: Call) {
  const { code } = await c.req.json<{ code: string }>()
  spendCode(c.var.user, code)
  const recoveryCodes = Array.from({ length: 10 }, () => `${randomText(5)}-${randomText(5)}`)
  // The list is replaced whole, so codes handed out earlier stop working.
  c.var.user.recoveryCodes = recoveryCodes
  return c.json<IssuedRecoveryCodes>({ recoveryCodes })
}

export const twoFactorRoutes = createRoutes()

for (const base of ['/users/me/2fa', '/admin/me/2fa']) {
  twoFactorRoutes.get(base, (c) => {
    const { recoveryCodes } = c.var.user
    return c.json<TwoFactorState>({ enabled: Boolean(recoveryCodes), recoveryCodesLeft: recoveryCodes?.length ?? 0 })
  })

  twoFactorRoutes.post(`${base}/setup`, (c) => {
    if (c.var.user.recoveryCodes) refuse(400, ErrorCode.TWO_FACTOR_ALREADY_ENABLED)
    const secret = randomText(32)
    return c.json<TwoFactorSetup>({
      secret,
      otpauthUrl: `otpauth://totp/Tarnwick:${c.var.user.login}?secret=${secret}`,
    })
  })

  twoFactorRoutes.post(`${base}/enable`, issueRecoveryCodes)
  twoFactorRoutes.post(`${base}/recovery-codes`, issueRecoveryCodes)

  twoFactorRoutes.post(`${base}/disable`, async (c) => {
    const { password, code } = await c.req.json<{ password: string; code: string }>()
    // The password comes first, so that a wrong one doesn't cost the user a recovery code.
    if (password !== c.var.user.password) refuse(400, ErrorCode.WRONG_CURRENT_PASSWORD)
    spendCode(c.var.user, code)
    // Emptying the list wouldn't do, as an empty one still reads as enabled.
    delete c.var.user.recoveryCodes
    return done(c)
  })
}
