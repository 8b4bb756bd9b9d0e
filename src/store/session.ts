import { isRecord } from '@/utils/validators'
import type { CurrentUser, Session, Tenant } from './currentUser'
import { releaseHost } from './releaseHost'
import { readJson, readRecord, readText, removeKey, writeJson, writeText } from './storage'
import { STORAGE_KEYS } from './storageKeys'

type SessionListener = (fromElsewhere: boolean) => void

const listeners = new Set<SessionListener>()

function announceChange(): void {
  for (const listener of listeners) listener(false)
}

/**
 * Calls the listener after the token or the stored user was written, in this window or another. `getToken` and
 * `getStoredUser` both serve as snapshots for `useSyncExternalStore`.
 */
export function subscribeToSession(listener: SessionListener): () => void {
  const onStorage = ({ key }: StorageEvent) => {
    if (key === null || key === STORAGE_KEYS.TOKEN || key === STORAGE_KEYS.USER) listener(true)
  }
  listeners.add(listener)
  window.addEventListener('storage', onStorage)
  return () => {
    listeners.delete(listener)
    window.removeEventListener('storage', onStorage)
  }
}

export function getToken(): string | undefined {
  const token = readText(STORAGE_KEYS.TOKEN)
  // What cannot travel in a header never reaches the server to be refused, and its session would never end.
  return token && /^[ -~]+$/.test(token) ? token : undefined
}

export function setToken(token: string): void {
  writeText(STORAGE_KEYS.TOKEN, token)
  announceChange()
}

/** @public Forgets the token alone; `endSession` is the whole sign-out. */
export function clearToken(): void {
  removeKey(STORAGE_KEYS.TOKEN)
  announceChange()
}

function isStoredUser(value: unknown): value is CurrentUser {
  return isRecord(value) && [value.login, value.nickname, value.role].every((text) => typeof (text ?? '') === 'string')
}

let lastRead: { text?: string; user?: CurrentUser } = {}

/** The same object for as long as the stored user is unchanged. */
export function getStoredUser(): CurrentUser | undefined {
  const text = readText(STORAGE_KEYS.USER)
  if (text !== lastRead.text) {
    const value = readJson(STORAGE_KEYS.USER)
    lastRead = { text, user: isStoredUser(value) ? value : undefined }
  }
  return lastRead.user
}

/**
 * Tells whose session this is. Unlike the token, it stays the same when that user signs in again. Where the server names
 * no clan, only the token tells two clans' users of one id apart.
 */
export function sessionOwner(): string | undefined {
  const user = getStoredUser()
  return user && [user.isSystemAdmin ? null : (getTenant()?.slug ?? getToken()), user.id].join('/')
}

export interface SeenSession {
  token: string | undefined
  owner: string | undefined
}

/** What to remember of the session, for `isSessionReplaced`. */
export const seeSession = (): SeenSession => ({ token: getToken(), owner: sessionOwner() })

/**
 * Whether the session has changed since it was seen. A late answer in another window can store the previous user
 * again, so without a new token only what this window itself has stored counts.
 */
export function isSessionReplaced(seen: SeenSession, fromElsewhere: boolean): boolean {
  return seen.token !== getToken() || (!fromElsewhere && seen.owner !== sessionOwner())
}

export function setStoredUser(user: CurrentUser): void {
  writeJson(STORAGE_KEYS.USER, user)
  announceChange()
}

/** @public Forgets the user alone; `endSession` is the whole sign-out. */
export function clearStoredUser(): void {
  removeKey(STORAGE_KEYS.USER)
  announceChange()
}

export function getTenant(): Tenant | null {
  const tenant = readRecord(STORAGE_KEYS.TENANT)
  return typeof tenant?.slug === 'string' ? { ...tenant, slug: tenant.slug } : null
}

export function setTenant(tenant: Tenant): void {
  writeJson(STORAGE_KEYS.TENANT, tenant)
}

export function clearTenant(): void {
  removeKey(STORAGE_KEYS.TENANT)
}

export function isSystemAdmin(): boolean {
  return getStoredUser()?.isSystemAdmin === true
}

/** Every end and every change of the user passes through here, and so the previous one leaves nothing with the host. */
function writeIdentity(token: string | undefined, user: CurrentUser | undefined): void {
  releaseHost()
  // The user goes first, so that another window never finds the new token beside the previous user.
  writeJson(STORAGE_KEYS.USER, user)
  if (token) writeText(STORAGE_KEYS.TOKEN, token)
  else removeKey(STORAGE_KEYS.TOKEN)
}

/** Stores a completed sign-in, leaving nothing of an earlier session. */
export function startSession(session: Session): void {
  removeKey(STORAGE_KEYS.VIEW_AS_ADMIN)
  if (session.tenant) setTenant(session.tenant)
  else clearTenant()
  writeIdentity(session.token, session)
  announceChange()
}

/** Sign-out and expiry: the token and the user go, the tenant stays. */
export function endSession(): void {
  writeIdentity(undefined, undefined)
  announceChange()
}

/** Also drops a saved administrator's session, which the next user's Log Out would otherwise restore. */
export function clearSession(): void {
  removeKey(STORAGE_KEYS.VIEW_AS_ADMIN)
  clearTenant()
  endSession()
}

// Entering and leaving view-as announce nothing: a full load follows, and guards that reacted first would race it.

export function enterViewAs(session: Session, returnTo: string, tenant = session.tenant): void {
  writeJson(STORAGE_KEYS.VIEW_AS_ADMIN, { token: getToken(), user: getStoredUser(), returnTo })
  if (tenant) setTenant(tenant)
  writeIdentity(session.token, session)
}

/** Restores the administrator's session and answers the route it was left from. */
export function exitViewAs(): string | null {
  if (!isViewingAs()) return null
  const { token, user, returnTo } = readRecord(STORAGE_KEYS.VIEW_AS_ADMIN) ?? {}
  removeKey(STORAGE_KEYS.VIEW_AS_ADMIN)
  clearTenant()
  writeIdentity(typeof token === 'string' ? token : undefined, isStoredUser(user) ? user : undefined)
  return typeof returnTo === 'string' ? returnTo : null
}

export function isViewingAs(): boolean {
  return readText(STORAGE_KEYS.VIEW_AS_ADMIN) !== undefined
}
