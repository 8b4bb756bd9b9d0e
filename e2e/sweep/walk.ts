import type { Locator, Page, Request } from '@playwright/test'
import { expect, test as base } from '../support/test'
import { isRefusal } from '../support/watchdog'
import { inspectPage, type Check } from './inspectPage'

export const WIDE = { width: 1440, height: 900 }

/** Not a limit on speed, only on how long a page that will never settle is waited for. */
const PATIENCE_MS = 60_000

/** Runs in the page. The kit's spinners and skeletons are what "loading" looks like. */
async function isAtRest(): Promise<boolean> {
  // Two frames and a task: an answer has been rendered by then, and has started the reads that depend on it.
  await new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(resolve))))
  const loaders = document.querySelectorAll(
    '[role="status"] > [class*="_ring_"], [class*="_spinner_"], [class*="_shape_"]',
  )
  // The showcase has them on display for good.
  const isLoading = !location.pathname.endsWith('showcase') && [...loaders].some((loader) => loader.checkVisibility())
  const isFading = document
    .getAnimations()
    .some(({ playState, effect }) => playState === 'running' && effect?.getTiming().iterations === 1)
  return !isLoading && !isFading && document.querySelector('main > *, form') !== null
}

/** Goes from page to page without reloading, and gathers what is wrong with each, to be reported all together. */
export class Walk {
  readonly findings = new Set<string>()
  readonly #page: Page
  readonly #inFlight = new Set<Request>()
  #requestCount = 0
  #place = 'start'
  #expectedErrors?: RegExp

  constructor(page: Page) {
    this.#page = page
    page.on('request', (request) => {
      // The real-time client's long poll is always in flight.
      if (request.url().includes('/api/ws')) return
      this.#inFlight.add(request)
      this.#requestCount += 1
    })
    // The requests of a document that was left never report their end.
    page.on('domcontentloaded', () => this.#inFlight.clear())
    page.on('requestfinished', (request) => this.#inFlight.delete(request))
    page.on('requestfailed', (request) => this.#inFlight.delete(request))
    page.on('console', (message) => {
      // The watchdog reports refusals.
      if (message.type() !== 'error' || isRefusal(message) || this.#expectedErrors?.test(message.text())) return
      this.note(`console error: ${message.text().slice(0, 200)} (${message.location().url})`)
    })
  }

  note(...findings: string[]): void {
    for (const finding of findings) this.findings.add(`${this.#place}: ${finding}`)
  }

  /** The browser itself logs every request that fails, and the real-time client every connection. */
  expectFailedRequests(): void {
    this.#expectedErrors = /^Failed to load resource|^WebSocket connection|^Connection Error|^Socket connection failed/
  }

  /** Starts the program afresh at this address, with nothing in its cache. */
  async load(path: string): Promise<void> {
    this.#place = path
    await this.#page.goto(path)
    await this.#page.getByRole('main').waitFor({ timeout: PATIENCE_MS })
  }

  /** Follows a link, as it were, and waits until the router has put the previous page away. */
  async open(path: string): Promise<void> {
    this.#place = path
    const previous = await this.#page.evaluateHandle((to) => {
      const shown = location.pathname === to ? null : document.querySelector('main > *')
      history.pushState(null, '', to)
      dispatchEvent(new PopStateEvent('popstate'))
      return shown
    }, path)
    await this.#page.waitForFunction((shown) => !shown?.isConnected, previous, { timeout: PATIENCE_MS })
  }

  /** Opens a tab or a dialog of the page; what is found from here on is reported under its name. */
  async press(control: Locator, name: string): Promise<void> {
    this.#place = `${new URL(this.#page.url()).pathname} › ${name}`
    await control.click()
  }

  /** Waits until no request is in flight and nothing shows as loading. */
  async settle(): Promise<void> {
    if (await this.#until(() => this.#isQuiet({ orLoading: false }))) return
    this.note(`never finishes loading; in flight: [${[...this.#inFlight].map((request) => request.url()).join(', ')}]`)
  }

  /** Like `settle`, but skips the pauses between the retries of a failing read. Needs `page.clock` installed. */
  async settleThroughRetries({ keepsLoading = false } = {}): Promise<void> {
    const RETRIES = 3
    const LONGEST_PAUSE_MS = 4000
    for (let round = 0; round < 5 * RETRIES; round += 1) {
      await this.#until(() => this.#isQuiet({ orLoading: true }))
      if (round >= RETRIES && (await this.#isQuiet({ orLoading: keepsLoading }))) return
      await this.#page.clock.fastForward(LONGEST_PAUSE_MS)
    }
    await this.settle()
  }

  async inspect(...checks: Check[]): Promise<void> {
    this.note(...(await inspectPage(this.#page, checks)))
  }

  async #isQuiet({ orLoading }: { orLoading: boolean }): Promise<boolean> {
    const countBefore = this.#inFlight.size === 0 ? this.#requestCount : undefined
    const atRest = await this.#page.evaluate(isAtRest)
    return (atRest || orLoading) && countBefore === this.#requestCount
  }

  async #until(condition: () => Promise<boolean>): Promise<boolean> {
    const deadline = Date.now() + PATIENCE_MS
    while (Date.now() < deadline) if (await condition()) return true
    return false
  }
}

export const test = base.extend<{ walk: Walk }>({
  reducedMotion: 'reduce',

  walk: async ({ page }, use, testInfo) => {
    // A walk does the work of ten tests.
    testInfo.slow()
    const walk = new Walk(page)
    await use(walk)
    expect([...walk.findings]).toEqual([])
  },
})
