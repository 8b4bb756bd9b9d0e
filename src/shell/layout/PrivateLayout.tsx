import { useEffect, useState } from 'react'
import { Navigate, useLocation } from 'react-router'
import { getToken, isSystemAdmin, subscribeToSession } from '@/store/session'
import { ROUTES } from '@/utils/routes'
import { SignedInFrame, type OptionalParts } from './SignedInFrame'

const readSession = () => ({ token: getToken(), isAdmin: isSystemAdmin() })

/** Follows the store's signal only: entering and leaving view-as send none, and no redirect may race their page load. */
function useAnnouncedSession() {
  const [session, setSession] = useState(readSession)

  useEffect(
    () => subscribeToSession(() => setSession((last) => (last.token === getToken() ? last : readSession()))),
    [],
  )

  return session
}

/** Decides who may be here; `SignedInFrame` draws what they see. */
export function PrivateLayout(parts: OptionalParts) {
  const { pathname, search, hash } = useLocation()
  const { token, isAdmin } = useAnnouncedSession()
  const [arrivedSignedOut] = useState(!token)

  if (!token) {
    // After a sign-out the next user should not land on the previous one's page; an expiry stores its own way back.
    const state = arrivedSignedOut ? { from: pathname + search + hash } : undefined
    return <Navigate to={ROUTES.SIGN_IN} state={state} replace />
  }
  if (isAdmin && !pathname.startsWith('/admin')) return <Navigate to={ROUTES.ADMIN_TENANTS} replace />

  return <SignedInFrame key={token} isAdmin={isAdmin} {...parts} />
}
