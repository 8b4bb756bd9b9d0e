/*
 * Runs the endpoint builders and their shared axios client against a real HTTP server, so that
 * paths, headers and bodies are checked as they arrive. The server records each request in
 * `received` and replies with what `answer` then holds. A test sets `answer`, sends, and looks at
 * the record, the session store and the stubbed `location`. The server must listen before the
 * endpoint modules are imported, and those tests that need a session start it themselves.
 */
import { createServer } from 'node:http'
import { text } from 'node:stream/consumers'
import { isCancel } from 'axios'
import { afterAll, afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { takeSignInReturnPath } from '@/store/returnPath'
import { endSession, enterViewAs, getStoredUser, getTenant, getToken, startSession } from '@/store/session'
import { listen } from '@/testing/listen'
import { testSession } from '@/testing/sessions'
import { errorToToast, isOutage, serverErrorCode, shouldRetryQuery } from './errors'

let received: { url?: string; authorization?: string; body: string }[] = []
/** Null leaves requests unanswered. */
let answer: { status: number; body: object | string } | null

const server = createServer(async (request, response) => {
  response.setHeader('access-control-allow-origin', '*')
  response.setHeader('access-control-allow-headers', 'authorization, content-type')
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, DELETE')
  // Preflights are answered before the record is made, so `received[0]` is the request proper.
  if (request.method === 'OPTIONS') return void response.end()
  received.push({ url: request.url, authorization: request.headers.authorization, body: await text(request) })
  if (!answer) return
  const { status, body } = answer
  // A string goes out as a page and an object as JSON, which lets a test play either a proxy or
  // the server itself.
  const [type, sent] = typeof body === 'string' ? ['text/html', body] : ['application/json', JSON.stringify(body)]
  response.writeHead(status, { 'content-type': type }).end(sent)
})

// The client reads the server's address when it loads.
vi.stubEnv('VITE_API_BASE_URL', await listen(server))
/**
 * Static imports would run before the stub above, and the client would build its base URL without
 * this server's address.
 */
const { bytesEndpoint, jsonEndpoint, multipartEndpoint } = await import('./endpoint')
const { fetchMe } = await import('./fetchMe')

const read = jsonEndpoint('get', '/tenants/:slug/users')
const write = jsonEndpoint('put', '/users/me')
const fetchBytes = bytesEndpoint('/avatar')
const upload = multipartEndpoint('post', '/images')
const assign = vi.fn<(route: string) => void>()
const reload = vi.fn<() => void>()

/**
 * The client looks for the error code in the body's `message`.
 */
function refuse(status: number, message: string) {
  answer = { status, body: { message } }
}

beforeEach(() => {
  received = []
  answer = { status: 200, body: {} }
  vi.clearAllMocks()
  vi.stubGlobal('location', { pathname: '/parties/12', search: '?tab=stats', hash: '', assign, reload })
})
// Undoes `location` and `hostBridge` but not the stubbed environment variable.
afterEach(() => vi.unstubAllGlobals())
// `close` alone would wait for connections still open, such as one whose request was left
// unanswered.
afterAll(() => void server.close().closeAllConnections())

describe('requests', () => {
  // URL parsers resolve `..` and `%2e%2e` alike, so bare dots have to arrive encoded twice. Zero
  // counts as a value, while an empty string leaves the placeholder standing.
  test.each([
    ['a/b?c', 'a%2Fb%3Fc'],
    ['..', '%252E%252E'],
    ['.', '%252E'],
    ['%2e%2e', '%252e%252e'],
    [0, '0'],
    ['', ':slug'],
  ])('the parameter %j stays one segment', async (slug, segment) => {
    await read({ params: { slug } })
    expect(received[0]?.url).toBe(`/api/v1/tenants/${segment}/users`)
  })

  test('lists go as repeated keys, and missing values not at all', async () => {
    await read({ query: { ids: [1, 2], search: '', partyId: undefined } })
    // The closing `$` proves that `partyId` is absent, while the empty `search` is still sent.
    expect(decodeURIComponent(received[0]?.url ?? '')).toMatch(/\?ids\[\]=1&ids\[\]=2&search=$/)
  })

  test('the bearer header is sent only with a token', async () => {
    // No test above starts a session, so this read has no token to send.
    await read()
    startSession(testSession('abc'))
    await read()
    expect(received.map(({ authorization }) => authorization)).toEqual([undefined, 'Bearer abc'])
  })

  test('multipart parts arrive in order', async () => {
    const [first, second, third] = [new File(['A'], 'a.png'), new File(['B'], 'b.png'), new File(['C'], 'c.png')]
    await upload({
      body: { caption: 'Baium', meta: { a: [1] }, none: null, n: 0 },
      file: { key: 'image', file: first },
      files: { key: 'shots', files: [second, third] },
    })
    // With the `s` flag the first `.*?` also runs over a file's name and content type, up to the
    // blank line before the value.
    const parts = [...(received[0]?.body ?? '').matchAll(/; name="(\w+)".*?\r\n\r\n(.*?)\r\n/gs)]
    // The null entry is dropped, but `n` arrives although 0 is falsy.
    expect(parts.map(([, name, value]) => `${name}=${value}`)).toEqual([
      'caption=Baium',
      'meta={"a":[1]}',
      'n=0',
      'image=A',
      'shots=B',
      'shots=C',
    ])
  })

  test('an aborted upload rejects', async () => {
    answer = null
    const controller = new AbortController()
    const outcome = upload({ body: { caption: 'Baium' }, signal: controller.signal }).catch(isCancel)
    // The abort has to hit a request that has reached the server, not one still waiting to be
    // sent.
    await vi.waitUntil(() => received.length, 20_000)
    controller.abort()
    expect(await outcome).toBe(true)
  })
})

describe('an expired token', () => {
  beforeEach(() => {
    startSession(testSession('old', { tenant: { slug: 'demo' } }))
    refuse(403, 'JWT_TOKEN_EXPIRED')
  })

  test.each([
    ['JSON', read],
    ['raw-bytes', fetchBytes],
  ])('on a %s request signs out and remembers the page', async (_, request) => {
    // Error bodies of raw-bytes requests come as a Blob, so the code shows here only if the client
    // has decoded it.
    expect(await request().catch(serverErrorCode)).toBe('JWT_TOKEN_EXPIRED')
    // Token and user go, but the tenant outlives the session.
    expect([getToken(), getStoredUser(), getTenant()]).toEqual([undefined, undefined, { slug: 'demo' }])
    expect(takeSignInReturnPath()).toBe('/parties/12?tab=stats')
    expect(assign.mock.calls).toEqual([['/sign-in']])
  })

  test('on the desktop moves to sign-in without a reload', async () => {
    // Whatever property is read from this bridge is a function that does nothing.
    vi.stubGlobal('hostBridge', new Proxy({}, { get: () => () => {} }))
    location.hash = '#/parties/7'
    await Promise.allSettled([read()])
    // The stub is a plain object, so the hash reads back just as it was assigned, without a `#`.
    expect([location.hash, takeSignInReturnPath()]).toEqual(['/sign-in', '/parties/7'])
    expect(reload).not.toHaveBeenCalled()
  })

  // A path that begins with two slashes would name another host, so the way back falls to the
  // tenant list.
  test.each([
    ['/admin/tenants/demo', '/admin/tenants/demo'],
    ['//evil.example', '/admin/tenants'],
  ])('on three requests in view-as from %s restores the administrator once', async (returnTo, loaded) => {
    startSession(testSession('admin', { isSystemAdmin: true }))
    enterViewAs(testSession('member'), returnTo)
    const told = vi.fn<() => void>()
    // All three carry the member's token. The first refusal brings the administrator back, and the
    // others must not do so again.
    for (let sent = 0; sent < 3; sent++) void read().then(told, told)
    await vi.waitUntil(() => getToken() === 'admin')
    answer = { status: 200, body: {} }
    // Sent with the administrator's token, this read settles as usual.
    await read()
    expect(assign.mock.calls).toEqual([[loaded]])
    // What goes on after a failure would go on as the administrator.
    expect(told).not.toHaveBeenCalled()
  })

  test('does not end a later session', async () => {
    // The token is attached during the call itself, so this request carries `old` although `new`
    // is stored before its answer comes.
    const late = read()
    startSession(testSession('new', { tenant: { slug: 'demo' } }))
    await Promise.allSettled([late])
    expect(getToken()).toBe('new')
  })
})

// The page fails as an answer in three ways: a read expects no text, a write no leading `<` even
// after white space, and raw bytes no HTML type. The 403 counts for want of a code, the 429 by its
// status.
test.each([
  [200, '\n<!doctype html><title>Sign in to the hotel’s network</title>'],
  [403, 'error code: 1020'],
  [429, 'error code: 1015'],
])('%s %j in the server’s place is an outage', async (status, body) => {
  answer = { status, body }
  const outcomes = [read(), write(), fetchBytes()].map((request) => request.catch(isOutage))
  expect(await Promise.all(outcomes)).toEqual([true, true, true])
})

test('the server may answer a write with a word, and its own refusal is no outage', async () => {
  answer = { status: 200, body: 'OK' }
  expect(await write()).toBe('OK')
  refuse(403, 'FORBIDDEN')
  expect(await write().catch(isOutage)).toBe(false)
})

test('a refused write in view-as raises its event and keeps the session', async () => {
  const onRefused = vi.fn<() => void>()
  window.addEventListener('tarn:view-as-refused', onRefused)
  startSession(testSession('member'))
  refuse(403, 'VIEW_AS_READ_ONLY')
  // The event comes on top of the rejection, which the caller still gets.
  expect(await read().catch(serverErrorCode)).toBe('VIEW_AS_READ_ONLY')
  expect(onRefused).toHaveBeenCalledOnce()
  expect(getToken()).toBe('member')
})

// `constructor` is a property that every plain object inherits, so a lookup that did not ask for
// own keys would find something for it.
test.each([
  [429, 'SIGN_IN_BUSY', 'warning', 'common.server_busy', true],
  [400, 'WRONG_CURRENT_PASSWORD', 'danger', 'common.wrong_current_password', true],
  [404, 'constructor', 'danger', '', false],
])('the toast and the retry for %s %s', async (status, code, type, key, isRetried) => {
  refuse(status, code)
  const error = await read().catch((failure: unknown) => failure)
  expect(errorToToast(error, { WRONG_CURRENT_PASSWORD: 'common.wrong_current_password' }, '')).toEqual({ type, key })
  // After two failures a query is tried again, after three no more; a 404 is not retried even at
  // two.
  expect([shouldRetryQuery(2, error), shouldRetryQuery(3, error)]).toEqual([isRetried, false])
})

test('"me" refreshes the stored user, unless a newer read has replaced it or the session has ended', async () => {
  answer = { status: 200, body: { role: 'PL' } }
  startSession(testSession('member'))
  expect(await fetchMe()).toEqual({ role: 'PL' })
  // The answer has no `token`, so finding one shows that the answer was merged into the stored
  // user and did not replace it.
  expect(getStoredUser()).toMatchObject({ role: 'PL', token: 'member' })

  answer = { status: 200, body: { role: 'MEMBER' } }
  const newerRead = new AbortController()
  const replaced = fetchMe(newerRead).catch(isCancel)
  // The cancelled read rejects before it gets to store `MEMBER`, so `PL` stays.
  newerRead.abort()
  expect(await replaced).toBe(true)
  expect(getStoredUser()).toMatchObject({ role: 'PL' })

  const late = fetchMe()
  endSession()
  // This read still resolves, but the token it began with is no longer stored, so it must not
  // bring the user back.
  await late
  expect(getStoredUser()).toBeUndefined()
})
