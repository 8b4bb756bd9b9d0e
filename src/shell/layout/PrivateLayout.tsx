import { useEffect, useState } from 'react'
import { Navigate, useLocation } from 'react-router'
import { getStoredUser, getToken, isSystemAdmin, subscribeToSession } from '@/store/session'
import { ROUTES } from '@/utils/routes'
import { SignedInFrame, type OptionalParts } from './SignedInFrame'

interface ShownSession {
  token: string | undefined
  isAdmin: boolean
  userId: number | undefined
  /** Whose session another window has ended, by a sign-out or an expiry. */
  interruptedUserId?: number
}

const readSession = (): ShownSession => ({
  token: getToken(),
  isAdmin: isSystemAdmin(),
  userId: getStoredUser()?.id,
})

/** Follows the store's signal only: entering and leaving view-as send none, and no redirect may race their page load. */
function useAnnouncedSession() {
  const [session, setSession] = useState(readSession)

  useEffect(
    () =>
      subscribeToSession((fromElsewhere) =>
        setSession((last) => {
          // A late answer in another window can store the previous user again, until this one reads its own.
          const isCorrected = !fromElsewhere && last.isAdmin !== isSystemAdmin()
          if (last.token === getToken() && !isCorrected) return last
          return { ...readSession(), interruptedUserId: fromElsewhere ? last.userId : undefined }
        }),
      ),
    [],
  )

  return session
}

/** Decides who may be here; `SignedInFrame` draws what they see. */
export function PrivateLayout(parts: OptionalParts) {
  const { pathname, search, hash } = useLocation()
  const { token, isAdmin, interruptedUserId } = useAnnouncedSession()
  const [arrivedSignedOut] = useState(!token)

  if (!token) {
    // After a sign-out the next user should not land on the previous one's page; an expiry stores its own way back.
    const keepsWayBack = arrivedSignedOut || interruptedUserId !== undefined
    const state = keepsWayBack ? { from: pathname + search + hash, userId: interruptedUserId } : undefined
    return <Navigate to={ROUTES.SIGN_IN} state={state} replace />
  }
  if (isAdmin && !pathname.startsWith('/admin')) return <Navigate to={ROUTES.ADMIN_TENANTS} replace />

  return <SignedInFrame key={token} isAdmin={isAdmin} {...parts} />
}
