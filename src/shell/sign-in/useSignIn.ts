/*
 * Runs the sign-in flow and keeps its state. Accepted credentials lead either straight to
 * `complete` or to a challenge, whose ticket `submitCode` sends along with the code before it ends
 * in `complete` too. Failures of either call go through `refuse`, which shows a toast.
 */
import { ErrorCode } from '@tarnwick/common'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { serverErrorCode } from '@/api/errors'
import type { SignedInUser } from '@/api/records/signIn'
import { usersApi } from '@/api/users'
import { useToast } from '@/components/Toast/useToast'
import { clearRememberedCredentials, getRememberedCredentials, saveRememberedCredentials } from '@/store/preferences'
import { sanitizeReturnPath, takeSignInReturnPath } from '@/store/returnPath'
import { startSession } from '@/store/session'
import { ROUTES } from '@/utils/routes'
import { signInErrorToast } from './signInErrors'

export type Credentials = { login: string; password: string }

/** The two steps of signing in, and what follows the last of them. */
export function useSignIn() {
  const { t } = useTranslation()
  const { showToast } = useToast()
  const navigate = useNavigate()
  const location = useLocation()

  const [rememberedLogin] = useState(() => getRememberedCredentials()?.login)
  const [remember, setRemember] = useState(rememberedLogin !== undefined)
  // Being set is what brings up the code step. The login is kept with the ticket because
  // `complete` needs it and the second form only supplies a code.
  const [challenge, setChallenge] = useState<{ ticket: string; login: string }>()

  function complete(user: SignedInUser, login: string) {
    startSession(user)
    if (remember) saveRememberedCredentials({ login })
    else clearRememberedCredentials()

    // Taken even when it goes unused, so that it never outlives a sign-in.
    const storedPath = takeSignInReturnPath()
    // `from` counts only for the user it was noted for: if it was left by user 7 and user 9 signs
    // in, it is dropped for the stored path or the events page. Without a `userId` it is taken to
    // be the user's own.
    const { from, userId = user.id } = location.state ?? {}
    const ownPath = userId === user.id ? sanitizeReturnPath(from) : undefined
    void navigate(ownPath ?? storedPath ?? ROUTES.EVENTS, { replace: true })
  }

  function refuse(error: unknown) {
    const { type, key } = signInErrorToast(error)
    showToast(type, t(key))
    // An invalid ticket cannot be retried, so the user returns to the credentials; after a wrong
    // code the challenge stays.
    if (serverErrorCode(error) === ErrorCode.TWO_FACTOR_TICKET_INVALID) setChallenge(undefined)
  }

  async function submitCredentials(credentials: Credentials) {
    try {
      const answer = await usersApi.login({ body: credentials })
      if ('twoFactorRequired' in answer) setChallenge({ ticket: answer.ticket, login: credentials.login })
      else complete(answer, credentials.login)
    } catch (error) {
      refuse(error)
    }
  }

  /** Rejects when the code was refused. */
  async function submitCode(code: string) {
    if (!challenge) return
    try {
      complete(await usersApi.verifyTwoFactorSignIn({ body: { ticket: challenge.ticket, code } }), challenge.login)
    } catch (error) {
      refuse(error)
      // Passed on so that `TwoFactorStep` can clear its field.
      throw error
    }
  }

  return {
    rememberedLogin,
    remember,
    setRemember,
    needsCode: challenge !== undefined,
    submitCredentials,
    submitCode,
    backToCredentials: () => setChallenge(undefined),
  }
}
