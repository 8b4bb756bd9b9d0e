import { expect, type Page } from '@playwright/test'
import {
  type Bounds,
  HOST_OVERLAY_ROUTES,
  type HostEventChannel,
  type InvokedChannel,
  type Point,
  type SentChannel,
} from '../../main-process/messages'
import type { Shell } from './shell/shell'
import type { SimulatedWindow, WindowState } from './shell/window'

export type WindowName = 'main' | 'general' | 'party'

function nameOf({ url }: SimulatedWindow): WindowName {
  if (url.endsWith(HOST_OVERLAY_ROUTES.general)) return 'general'
  return url.endsWith(HOST_OVERLAY_ROUTES.party) ? 'party' : 'main'
}

const payloadsOn = (channel: string, messages: { channel: string; payload: unknown }[]) =>
  messages.filter((message) => message.channel === channel).map(({ payload }) => payload)

/** The running desktop program, as its user and the operating system see it. */
export class Desktop {
  readonly shell: Shell

  constructor(shell: Shell) {
    this.shell = shell
  }

  /** Starts the program and returns the main window's page. */
  async start(): Promise<Page> {
    await this.shell.start()
    return this.page()
  }

  /** Moves the main window to a route, without a reload. */
  async goTo(route: string) {
    const page = await this.page()
    // The program first leaves the root for its start page; that redirect must not overtake this one.
    await page.waitForFunction(() => location.hash.length > '#/'.length)
    await page.evaluate((hash) => void (location.hash = hash), route)
  }

  /** Waits until the window is shown. */
  async page(name: WindowName = 'main'): Promise<Page> {
    await expect.poll(() => this.state(name)?.visible, `the ${name} window is shown`).toBe(true)
    return this.window(name).webContents.page
  }

  /** Undefined while the window is not open. */
  state(name: WindowName = 'main'): WindowState | undefined {
    return this.#find(name)?.state
  }

  window(name: WindowName = 'main'): SimulatedWindow {
    const window = this.#find(name)
    if (!window) throw new Error(`The ${name} window is not open.`)
    return window
  }

  holdsShortcut(accelerator: string): boolean {
    return this.shell.shortcuts.isRegistered(accelerator)
  }

  /** Waits until the host holds the global shortcut, presses it, and waits until the pages have been told. */
  async press(accelerator: string) {
    await expect.poll(() => this.holdsShortcut(accelerator), `${accelerator} is registered`).toBe(true)
    this.shell.shortcuts.press(accelerator)
    await this.settled()
  }

  /** Puts the system's cursor on a point of the screen or, with `over`, of that window. */
  moveCursor({ x, y }: Point, over?: WindowName) {
    const origin = over ? this.window(over).getBounds() : { x: 0, y: 0 }
    this.shell.cursor = { x: origin.x + x, y: origin.y + y }
  }

  /** The user moves or resizes the window. */
  drag(name: WindowName, bounds: Partial<Bounds>) {
    this.window(name).setBounds(bounds)
  }

  /** The user presses Win+D, which minimises every window that may be minimised. */
  lookAtDesktop() {
    for (const window of this.shell.windows) if (window.isMinimizable()) window.minimize()
  }

  /** The user closes the window past the page, as with Alt+F4. */
  async close(name: WindowName) {
    this.window(name).close()
    await expect.poll(() => this.state(name), `the ${name} window has closed`).toBeUndefined()
  }

  /** The payloads that the host has received on a channel, oldest first. */
  received(channel: SentChannel | InvokedChannel): unknown[] {
    return payloadsOn(channel, this.shell.received)
  }

  /** The payloads that the host has sent to a window on a channel, oldest first. */
  sent(name: WindowName, channel: HostEventChannel): unknown[] {
    return payloadsOn(channel, this.window(name).webContents.sent)
  }

  async settled() {
    await Promise.all(this.shell.windows.map((window) => window.webContents.settled()))
  }

  #find(name: WindowName) {
    return this.shell.windows.find((window) => nameOf(window) === name)
  }
}
