import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { chromium, type BrowserContextOptions } from '@playwright/test'
import { build } from 'vite'
import { STORAGE_KEYS } from '@/store/storageKeys'
import { sessionStorageEntries } from '../../e2e/support/test'
import manifest from '../../package.json' with { type: 'json' }
import { startSandbox } from '../../sandbox/server'
import { findChromium } from '../../scripts/chromium'
import { ignoreRealServer } from '../../scripts/settings'
import { installStopwatch } from './stopwatch'

export type Lab = Awaited<ReturnType<typeof openLab>>

/** Gives the files that went into the entry chunk. */
async function buildPages(mode: string, outDir: string): Promise<string[]> {
  const bundle = await build({ mode, logLevel: 'warn', build: { outDir, emptyOutDir: true } })
  const files = 'output' in bundle ? bundle.output : []
  return files.flatMap((file) => (file.type === 'chunk' && file.isEntry ? file.moduleIds : []))
}

/** The production builds in a temporary folder, a sandbox that serves them, and a browser. */
export async function openLab() {
  ignoreRealServer()
  const folder = await mkdtemp(path.join(tmpdir(), 'tarnwick-bench-'))
  const webDir = path.join(folder, 'web')
  const entryFiles = await buildPages('production', webDir)
  // The desktop host looks for its pages beside its own folder.
  await buildPages('desktop', path.join(folder, 'pages'))

  const sandbox = await startSandbox({ pagesDir: webDir })
  const browser = await chromium.launch({ executablePath: findChromium(), args: ['--allow-file-access-from-files'] })
  const cleanUps: (() => void)[] = []

  async function newContext(options?: BrowserContextOptions) {
    const context = await browser.newContext({ viewport: { width: 1440, height: 900 }, ...options })
    // tsx wraps named functions in this helper, those that are sent to a page too.
    await context.addInitScript('globalThis.__name = (named) => named')
    await context.addInitScript(installStopwatch)
    return context
  }

  /** What a user who has been here before has in local storage. */
  const storageOf = (login: string, storage?: Record<string, string>) =>
    sessionStorageEntries(sandbox, login, {
      storage: { [STORAGE_KEYS.LAST_SEEN_APP_VERSION]: manifest.version, ...storage },
    })

  async function signIn(login: string, route: string, storage?: Record<string, string>) {
    const localStorage = Object.entries(storageOf(login, storage)).map(([name, value]) => ({ name, value }))
    const context = await newContext({
      storageState: { cookies: [], origins: [{ origin: sandbox.url, localStorage }] },
    })
    const page = await context.newPage()
    // Also waits out the idle prefetch.
    await page.goto(sandbox.url + route, { waitUntil: 'networkidle' })
    return page
  }

  async function reset() {
    for (const cleanUp of cleanUps.splice(0)) cleanUp()
    await Promise.all(browser.contexts().map((context) => context.close()))
    sandbox.reset()
  }

  async function close() {
    await reset()
    await Promise.all([browser.close(), sandbox.close()])
    await rm(folder, { recursive: true })
  }

  const onReset = (cleanUp: () => void) => void cleanUps.push(cleanUp)

  return { folder, webDir, entryFiles, sandbox, browser, newContext, storageOf, signIn, onReset, reset, close }
}
