/*
 * Extends Playwright's test with a sandbox server, a watchdog and a quick sign-in. Each worker
 * starts one server and shares it among its tests, with a reset before each test that uses it.
 * Problems reported by the server and by the browser gather in one array, and whatever the test
 * has not allowed there fails it at the end. Signing in writes the session to local storage and
 * only then opens the route, either in the test's own page or in a new context.
 */
import { test as base, expect, type BrowserContext, type Page } from '@playwright/test'
import { STORAGE_KEYS } from '@/store/storageKeys'
import type { Login } from '../../sandbox/accounts'
import { startSandbox, type Sandbox } from '../../sandbox/server'
import { Watchdog } from './watchdog'

export { expect }

export const NARROW = { width: 390, height: 844 }

interface SignInOptions {
  language?: 'en' | 'uk' | 'ru'
  /** Further local-storage entries, as stored. */
  storage?: Record<string, string>
}

/** Opens `route` signed in, without going through the form. */
type SignIn = (login: Login | (string & {}), route?: string, options?: SignInOptions) => Promise<Page>

interface TestFixtures {
  /** Off unless a test asks for it: fetching every page's code would cost each test a quarter more. */
  idlePrefetch: boolean
  sandbox: Sandbox
  watchdog: Watchdog
  signIn: SignIn
  /** Like `signIn`, in a browser of its own: somebody else at another computer. */
  signInElsewhere: SignIn
}

interface WorkerFixtures {
  server: { sandbox: Sandbox; problems: string[] }
}

/**
 * The entries from `options.storage` come last and so win over the token, user, tenant and
 * language set here. A user without a tenant gets the text "null".
 */
export function sessionStorageEntries(sandbox: Sandbox, login: string, options: SignInOptions = {}) {
  const user = sandbox.signIn(login)
  return {
    [STORAGE_KEYS.TOKEN]: user.token,
    [STORAGE_KEYS.USER]: JSON.stringify(user),
    [STORAGE_KEYS.TENANT]: JSON.stringify(user.tenant ?? null),
    [STORAGE_KEYS.LANGUAGE]: options.language ?? 'en',
    ...options.storage,
  }
}

/**
 * The replacement never calls back, so work put off until the browser is idle does not start. It
 * affects only documents opened after it was added.
 */
const neverIdle = (context: BrowserContext) => context.addInitScript(() => (window.requestIdleCallback = () => 0))

function signInOn(page: Page, sandbox: Sandbox): SignIn {
  return async (login, route = '/events', options) => {
    // Any document of the origin gives access to its storage; a picture does so without starting the program.
    await page.goto(`${sandbox.url}/favicon.png`)
    const entries = sessionStorageEntries(sandbox, login, options)
    // `void` makes the callback return nothing; otherwise the storage object would be sent back as
    // its result.
    await page.evaluate((stored) => void Object.assign(localStorage, stored), entries)
    await page.goto(sandbox.url + route)
    return page
  }
}

export const test = base.extend<TestFixtures, WorkerFixtures>({
  server: [
    async ({}, use) => {
      const problems: string[] = []
      const pagesDir = process.env.E2E_WEB_DIR ?? 'dist'
      const sandbox = await startSandbox({ pagesDir, onProblem: (problem) => problems.push(problem) })
      await use({ sandbox, problems })
      await sandbox.close()
    },
    { scope: 'worker' },
  ],

  sandbox: async ({ server }, use) => {
    // Resetting before the test, not after it, also clears what a failed test left behind.
    server.sandbox.reset()
    await use(server.sandbox)
  },

  baseURL: ({ sandbox }, use) => use(sandbox.url),

  watchdog: async ({ server }, use) => {
    // Emptied in place, because the server's callback keeps pushing to this very array. A new
    // array would lose its reports.
    server.problems.length = 0
    const watchdog = new Watchdog(server.problems)
    await use(watchdog)
    expect(watchdog.complaints()).toEqual([])
  },

  idlePrefetch: [false, { option: true }],

  // Depending on the watchdog here means that every test with a page is watched and checked, even
  // if it does not ask for that.
  context: async ({ context, watchdog, idlePrefetch }, use) => {
    watchdog.watch(context)
    if (!idlePrefetch) await neverIdle(context)
    await use(context)
  },

  signIn: ({ page, sandbox }, use) => use(signInOn(page, sandbox)),

  // Every call gets its own context and with it separate storage. These contexts are not the one
  // Playwright manages for the test, so they are closed here.
  signInElsewhere: async ({ browser, sandbox, watchdog }, use) => {
    const contexts: BrowserContext[] = []
    await use(async (...visit) => {
      const context = await browser.newContext()
      contexts.push(context)
      watchdog.watch(context)
      await neverIdle(context)
      return signInOn(await context.newPage(), sandbox)(...visit)
    })
    await Promise.all(contexts.map((context) => context.close()))
  },
})
