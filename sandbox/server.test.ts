/*
 * Runs the sandbox over real HTTP and checks the rules that other tests lean on: sessions, access,
 * point splitting, unique routes and which origins are let in. One server is started for all the
 * tests, and its world is rebuilt before each of them. Tests therefore may change records freely,
 * but must sign in and look up their records anew.
 */
import { get, type IncomingMessage } from 'node:http'
import { afterAll, beforeEach, expect, test } from 'vitest'
import { PASSWORD } from './accounts'
import { countedReports } from './core/reports'
import { splitDrop } from './drop-splitting/report'
import { FEATURE_ROUTES } from './features'
import { startSandbox } from './server'

const sandbox = await startSandbox({ onProblem: () => {} })
beforeEach(() => sandbox.reset())
afterAll(() => sandbox.close())

async function call(method: string, path: string, token?: string, body?: unknown) {
  const headers = token ? { authorization: `Bearer ${token}` } : undefined
  // Without a body JSON.stringify gives undefined, so fetch sends none, as a GET requires. The
  // answer is always parsed as JSON, so this helper suits only routes that reply with it.
  const answer = await fetch(`${sandbox.url}/api/v1${path}`, { method, headers, body: JSON.stringify(body) })
  return { status: answer.status, body: await answer.json() }
}

test('a token works until it expires, and an unknown route is never an empty success', async () => {
  const { token } = (await call('POST', '/users/login', undefined, { login: 'leader', password: PASSWORD })).body
  expect((await call('GET', '/users/me', token)).body).toMatchObject({ id: 1, role: 'CL' })
  expect((await call('GET', '/nowhere', token)).status).toBe(404)

  // Expiry marks the sessions and keeps them, which is how the server can tell an expired token by
  // its own message.
  sandbox.expireTokens('leader')
  expect(await call('GET', '/users/me', token)).toEqual({ status: 403, body: { message: 'JWT_TOKEN_EXPIRED' } })
})

test('a read-only view refuses writes, and a clan user is kept out of the console', async () => {
  // The far expiry keeps the view itself from lapsing, so that the refusal can come only from its
  // being read-only.
  const { token } = sandbox.signIn('leader', { readOnly: true, expiresAt: '2999-01-01T00:00:00Z' })
  expect((await call('POST', '/notifications/mark-all-as-read', token)).body.message).toBe('VIEW_AS_READ_ONLY')
  // This is a read, so the read-only rule does not explain the refusal; the leader's clan role
  // does.
  expect((await call('GET', '/admin/me/2fa', token)).body.message).toBe('FORBIDDEN')
})

test('a new member starts with an empty inbox, and is signed out when blocked or deleted', async () => {
  const { token } = sandbox.signIn('leader')
  const account = { login: 'heron', password: PASSWORD, nickname: 'Heron', status: 'ACTIVE', role: 'MEMBER' }
  const { id } = (await call('POST', '/users', token, account)).body
  const heron = sandbox.signIn('heron')
  expect((await call('GET', '/notifications', heron.token)).body.data).toEqual([])

  await call('PUT', `/users/${id}`, token, { ...account, status: 'UNACTIVE' })
  expect((await call('GET', '/users/me', heron.token)).body.message).toBe('JWT_TOKEN_EXPIRED')
  // Unblocking makes the very token work again that was refused a moment ago, so blocking must not
  // throw the session away. Heron does not sign in a second time.
  await call('PUT', `/users/${id}`, token, account)
  expect((await call('GET', '/users/me', heron.token)).status).toBe(200)
  await call('DELETE', `/users/${id}`, token)
  expect((await call('GET', '/users/me', heron.token)).body.message).toBe('JWT_TOKEN_EXPIRED')
})

test('the split with a lent member gives their points to the party that lent them, and leaves guests alone', () => {
  const [lender, borrower] = countedReports(sandbox.clan)
  // Both parties must have been at the same event, because the split below covers one date.
  // Throwing here reports unsuitable seed data instead of a puzzling difference in points.
  if (!lender || lender.event !== borrower?.event) throw new Error('The first event has fewer than two reports')
  const { date, clanEventTypeId } = lender.event
  const rules = { pointsPerPerson: [{ clanEventTypeId, pointsPerPerson: 2 }] }
  // Every person is worth 2 points for this type of event, and a party missing from the split
  // counts as 0.
  const pointsOf = ({ partyId }: typeof lender) =>
    splitDrop(sandbox.clan, { startDate: date, endDate: date, gold: 0 }, rules).data.find(({ id }) => id === partyId)
      ?.initialNumberOfPoints ?? 0

  // Taken before the push, which changes the live report that the split reads.
  const before = [pointsOf(lender), pointsOf(borrower)]
  borrower.borrowedMembers.push(
    { id: 1, userId: sandbox.user('member').id, sourcePartyId: lender.partyId },
    { id: 2, userId: sandbox.user('twofactor').id, sourcePartyId: null },
  )
  // One lent member moves 2 points: the lender ends at its old total plus 2 and the borrower at
  // its old total minus 2, so undoing that must give the starting pair. If the guest's points
  // moved as well, the borrower would be 4 down and the check would fail.
  expect([pointsOf(lender) - 2, pointsOf(borrower) + 2]).toEqual(before)
})

test('no two features serve the same route', () => {
  // Parameter names are blanked out, so /users/:id and /users/:userId count as the same route. The
  // filter keeps just the repeats, and a failure thus prints the routes that clash.
  const lines = FEATURE_ROUTES.flatMap(({ routes }) => routes.map((r) => `${r.method} ${r.path.replace(/:\w+/g, ':')}`))
  expect(lines.filter((line, index) => lines.indexOf(line) !== index)).toEqual([])
})

test.each(['/api/v1/users/me', '/api/ws/?EIO=4&transport=polling'])('no web site can use or read %s', async (path) => {
  const answerTo = (headers: Record<string, string>) =>
    new Promise<IncomingMessage>((resolve) =>
      get(sandbox.url + path, { headers }, (answer) => resolve(answer.resume())),
    )

  // No token is sent, so the request need not succeed; it only must not be turned away for its
  // host.
  expect((await answerTo({ host: 'localhost:4173' })).statusCode).not.toBe(403)
  expect((await answerTo({ host: 'outside.example' })).statusCode).toBe(403)
  // The last is that of a frame which a web site has sandboxed.
  for (const origin of ['file://', 'https://outside.example', 'null']) {
    expect(['file://', undefined]).toContain((await answerTo({ origin })).headers['access-control-allow-origin'])
  }
})
