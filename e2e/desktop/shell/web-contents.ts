/*
 * Lets the host treat a Playwright page as Electron web contents. The page opens asynchronously
 * while the host's calls are synchronous, so work on it goes through one promise queue that first
 * waits for the page. In the other direction, browser events and messages posted by the preload
 * script become Electron events or calls to the shell's `dispatch`. Destruction follows the page's
 * own close event.
 */
import { EventEmitter } from 'node:events'
import type { Dialog, Page, Route } from '@playwright/test'
import type { Shell } from './shell'
import { preloadScript, type RendererMessage } from './renderer'

/** Emits one of Electron's cancellable events and tells whether a listener prevented it. */
export function emitCancellable(emitter: EventEmitter, name: string, details: object = {}, ...rest: unknown[]) {
  // Listeners run within `emit`, so the flag is final once it returns; a listener that prevents
  // the event after an await is too late.
  let prevented = false
  emitter.emit(name, { ...details, preventDefault: () => (prevented = true) }, ...rest)
  return prevented
}

/** Electron's `WebContents` over a real Chromium page. */
export class SimulatedWebContents extends EventEmitter {
  readonly page: Promise<Page>
  /** What the host has sent to this page. */
  readonly sent: { channel: string; payload: unknown }[] = []
  zoomFactor = 1
  #shell: Shell
  #destroyed = false
  #work: Promise<unknown> = Promise.resolve()
  #onWindowOpen?: (details: { url: string }) => void

  constructor(shell: Shell) {
    super()
    this.#shell = shell
    this.page = this.#openPage()
    // Queued steps swallow their errors, so without this a page that failed to open would go
    // unnoticed there.
    this.page.catch((error: unknown) => shell.fail(error))
  }

  isDestroyed() {
    return this.#destroyed
  }

  send(channel: string, payload?: unknown) {
    if (this.#destroyed) throw new TypeError('Object has been destroyed')
    // Copied at once, because delivery waits in the queue and the host may change the object in
    // the meantime.
    const message = { channel, payload: structuredClone(payload) }
    this.sent.push(message)
    this.enqueue((page) => page.evaluate((sent) => window.shellDeliver?.(sent.channel, sent.payload), message))
  }

  downloadURL(url: string) {
    this.#shell.downloads.push(url)
  }

  reload() {
    this.#shell.log.push('reload')
    this.enqueue((page) => page.evaluate(() => location.reload()))
  }

  setWindowOpenHandler(handler: (details: { url: string }) => void) {
    this.#onWindowOpen = handler
  }

  /** Keeps what is done to the page in order. As in Electron, what meets a page on its way out is lost. */
  enqueue(step: (page: Page) => Promise<unknown>) {
    // The catch comes after each step, so one failed step does not stop those behind it.
    this.#work = this.#work.then(async () => step(await this.page)).catch(() => {})
  }

  /** Resolves once the page has received everything sent so far. */
  async settled() {
    await this.#work
  }

  async #openPage() {
    const page = await this.#shell.context.newPage()
    page.on('close', () => {
      this.#destroyed = true
      this.emit('destroyed')
    })
    page.on('dialog', (dialog) => void this.#answer(dialog).catch(() => {}))
    page.on('popup', (popup) => void popup.close().catch(() => {}))

    const session = await page.context().newCDPSession(page)
    session.on('Page.windowOpen', ({ url }) => this.#onWindowOpen?.({ url }))
    // The page is handed out only after this setup. A document loaded earlier would run without
    // `shellPost`, the bridge or the navigation guard.
    await session.send('Page.enable')
    await page.exposeFunction('shellPost', (message: RendererMessage) => this.#receive(message))
    await page.addInitScript(preloadScript(this.#shell.bridgeCode))
    await page.route('**/*', (route) => this.#guard(route, page))
    return page
  }

  #guard(route: Route, page: Page) {
    const request = route.request()
    const isMainNavigation = request.isNavigationRequest() && request.frame() === page.mainFrame()
    // The host's own first load is no navigation of the page.
    if (!isMainNavigation || page.url() === 'about:blank') return route.fallback()
    const prevented = emitCancellable(this, 'will-navigate', { url: request.url(), isMainFrame: true })
    return prevented ? route.abort('aborted') : route.fallback()
  }

  #answer(dialog: Dialog) {
    // Preventing `will-prevent-unload` means leaving in spite of the page's objection, hence
    // accept. Otherwise the page stays, and dialogs of other kinds are dismissed.
    const overruled = dialog.type() === 'beforeunload' && emitCancellable(this, 'will-prevent-unload')
    return overruled ? dialog.accept() : dialog.dismiss()
  }

  #receive(message: RendererMessage) {
    if (message.kind === 'document') {
      this.emit('did-navigate', {}, message.url)
    } else if (message.kind === 'zoom') {
      this.zoomFactor = message.factor
      this.emit('zoom-changed')
    } else {
      // The parent is null because the preload script posts from top frames only.
      const event = { sender: this, senderFrame: { url: message.url, parent: null } }
      return this.#shell.dispatch(message.kind, message.channel, event, message.payload)
    }
  }
}
