import { useEffect, useState } from 'react'
import { Navigate, useLocation } from 'react-router'
import {
  getStoredUser,
  isSessionReplaced,
  isSystemAdmin,
  type SeenSession,
  seeSession,
  subscribeToSession,
} from '@/store/session'
import { ROUTES } from '@/utils/routes'
import { SignedInFrame, type OptionalParts } from './SignedInFrame'

interface ShownSession extends SeenSession {
  isAdmin: boolean
  userId: number | undefined
  /** Whose session another window has ended, by a sign-out or an expiry. */
  interruptedUserId?: number
}

const readSession = (): ShownSession => ({
  ...seeSession(),
  isAdmin: isSystemAdmin(),
  userId: getStoredUser()?.id,
})

/** Follows the store's signal only: entering and leaving view-as send none, and no redirect may race their page load. */
function useAnnouncedSession() {
  const [session, setSession] = useState(readSession)

  useEffect(
    () =>
      subscribeToSession((fromElsewhere) =>
        setSession((last) =>
          isSessionReplaced(last, fromElsewhere)
            ? { ...readSession(), interruptedUserId: fromElsewhere ? last.userId : undefined }
            : last,
        ),
      ),
    [],
  )

  return session
}

/** Decides who may be here; `SignedInFrame` draws what they see. */
export function PrivateLayout(parts: OptionalParts) {
  const { pathname, search, hash } = useLocation()
  const { token, owner, isAdmin, interruptedUserId } = useAnnouncedSession()
  const [arrivedSignedOut] = useState(!token)

  if (!token) {
    // After a sign-out the next user should not land on the previous one's page; an expiry stores its own way back.
    const keepsWayBack = arrivedSignedOut || interruptedUserId !== undefined
    const state = keepsWayBack ? { from: pathname + search + hash, userId: interruptedUserId } : undefined
    return <Navigate to={ROUTES.SIGN_IN} state={state} replace />
  }
  if (isAdmin && !pathname.startsWith('/admin')) return <Navigate to={ROUTES.ADMIN_TENANTS} replace />

  // Whoever signs in again, in another tab say, goes on with what is on screen here.
  return <SignedInFrame key={owner} isAdmin={isAdmin} {...parts} />
}
