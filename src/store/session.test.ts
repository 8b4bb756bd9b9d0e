/*
 * Tests the session's whole course, from sign-in through view-as to sign-out, along with the role
 * and return-path rules that lean on it. The tests change the session through its own functions
 * and read it back through the getters, so they check what was really stored. Several start from
 * `viewAsMember`, which leaves a member's session with an administrator's saved behind it.
 */
import { UserRole } from '@tarnwick/common'
import { expect, test, vi } from 'vitest'
import { testSession } from '@/testing/sessions'
import { sanitizeReturnPath } from './returnPath'
import { canManageRole } from './roles'
import {
  clearSession,
  endSession,
  enterViewAs,
  exitViewAs,
  getStoredUser,
  getTenant,
  getToken,
  isSystemAdmin,
  isViewingAs,
  sessionOwner,
  startSession,
  subscribeToSession,
} from './session'
import { STORAGE_KEYS } from './storageKeys'

/**
 * The administrator has to sign in first, because `enterViewAs` saves whatever session is current
 * at that moment.
 */
function viewAsMember() {
  startSession(testSession('admin', { isSystemAdmin: true }))
  enterViewAs(testSession('member'), '/admin/tenants/demo', { slug: 'demo' })
}

test('view-as swaps the session and gives it back once', () => {
  viewAsMember()
  expect([getToken(), isSystemAdmin(), getTenant()]).toEqual(['member', false, { slug: 'demo' }])
  expect(exitViewAs()).toBe('/admin/tenants/demo')
  // The first exit removed the saved session, so the second returns null before it writes
  // anything, and the administrator stays signed in.
  expect(exitViewAs()).toBeNull()
  expect([getToken(), isSystemAdmin(), getTenant()]).toEqual(['admin', true, null])
})

test.each([
  ['clearing the session', clearSession],
  ['signing in', () => startSession(testSession('next'))],
])('%s during view-as leaves no administrator to restore', (_, interrupt) => {
  viewAsMember()
  interrupt()
  // Had the saved session survived the interruption, this would bring the administrator back and
  // `isSystemAdmin` would be true.
  exitViewAs()
  expect([isSystemAdmin(), getTenant()]).toEqual([false, null])
})

test.each([
  ['signing in', () => startSession(testSession('next'))],
  ['signing out', endSession],
  ['clearing the session', clearSession],
  ['entering view-as', () => enterViewAs(testSession('member'), '/')],
  ['leaving view-as', exitViewAs],
])('%s takes the previous user’s keys and overlays from the desktop host', (_, change) => {
  viewAsMember()
  const calls: unknown[] = []
  // The proxy answers to whatever name is asked for and records it, so an unexpected host call
  // would fail the test too. It is set up after `viewAsMember`, whose own calls must not count.
  vi.stubGlobal('hostBridge', new Proxy({}, { get: (__, name) => (value: unknown) => calls.push([name, value]) }))
  change()
  vi.unstubAllGlobals()
  expect(calls).toEqual([
    ['registerSkillShortcuts', []],
    ['registerClanSkillShortcuts', []],
    ['registerPersonalSkillShortcuts', []],
    ['closeGeneralSkillsWindow', undefined],
    ['closePartySkillsWindow', undefined],
  ])
})

test('a user of another clan is another owner, also with an equal id and without a named clan', () => {
  // Without a tenant the owner is built from the token, and these two tokens differ.
  const owners = [testSession('first'), testSession('second')].map((session) => {
    startSession(session)
    return sessionOwner()
  })
  expect(new Set(owners).size).toBe(2)

  const tenant = { slug: 'demo' }
  // With a slug the token plays no part, so the new token of the fourth session leaves the owner
  // unchanged.
  startSession(testSession('third', { tenant }))
  const named = sessionOwner()
  startSession(testSession('fourth', { tenant }))
  expect(sessionOwner()).toBe(named)
})

test('a broken session counts as none', () => {
  viewAsMember()
  for (const key of [STORAGE_KEYS.USER, STORAGE_KEYS.TENANT, STORAGE_KEYS.VIEW_AS_ADMIN]) localStorage.setItem(key, '{')
  // `isViewingAs` looks only for stored text, so the exit still runs on the broken entry. It finds
  // no token or user to restore and writes an empty identity, which is why the token is gone
  // below.
  expect([getStoredUser(), getTenant(), exitViewAs()]).toEqual([undefined, null, null])
  expect([getToken(), isViewingAs()]).toEqual([undefined, false])
})

test('subscribers hear of a whole sign-in once, and of changes in other windows', () => {
  // Returns what can be read at the moment of the call, which shows that token and user were both
  // stored before the announcement.
  const listener = vi.fn<() => unknown>(() => [getToken(), getStoredUser()?.login])
  const unsubscribe = subscribeToSession(listener)
  startSession(testSession('leader'))
  expect(listener.mock.results.map(({ value }) => value)).toEqual([['leader', 'leader']])

  for (const key of [STORAGE_KEYS.TOKEN, STORAGE_KEYS.APP_SCALE])
    window.dispatchEvent(new StorageEvent('storage', { key }))
  unsubscribe()
  clearSession()
  // One call came from the sign-in and one from the token's storage event. The app scale is no
  // part of the session, and the clearing came after unsubscribing.
  expect(listener).toHaveBeenCalledTimes(2)
})

test.each<[UserRole, UserRole[]]>([
  ['CL', ['MEMBER', 'PL', 'PSL', 'CCL', 'CL']],
  ['CCL', ['MEMBER', 'PL', 'PSL', 'CCL']],
  ['PL', ['MEMBER', 'PSL']],
  ['PSL', ['MEMBER']],
  ['MEMBER', []],
])('%s manages %j', (role, managed) => {
  startSession(testSession('user', { role }))
  // The filter keeps the order of `UserRole`, so the expected lists follow that order too.
  expect(Object.values(UserRole).filter(canManageRole)).toEqual(managed)
  expect(canManageRole(undefined)).toBe(managed.includes('MEMBER'))
})

// The backslash and tab cases begin with a single slash, so only the check of each character stops
// them.
test.each([
  ['/parties/12?tab=stats', '/parties/12?tab=stats'],
  ['//evil.example', undefined],
  ['/\\evil.example', undefined],
  ['/\t/evil.example', undefined],
  ['https://evil.example', undefined],
  [{ pathname: '/' }, undefined],
])('return path %j', (path, kept) => expect(sanitizeReturnPath(path)).toBe(kept))
