import type { CurrentUser } from '@/store/currentUser'
import { getStoredUser, getToken, setStoredUser } from '@/store/session'
import { usersApi } from './users'

/**
 * Reads the signed-in user and refreshes the stored copy, which keeps the fields that the answer lacks. The signal keeps
 * a read that a newer one has replaced from storing its older answer.
 */
export async function fetchMe({ signal }: { signal?: AbortSignal } = {}): Promise<CurrentUser> {
  const token = getToken()
  const me = await usersApi.me({ signal })
  // An answer that outlived its session describes somebody else.
  if (token && token === getToken()) setStoredUser({ ...getStoredUser(), ...me })
  return me
}
