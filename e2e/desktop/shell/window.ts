/*
 * Models a window as a plain state object that setters change, next to web contents that hold the
 * real page. Size and zoom are carried over to the page as its viewport, since no native window is
 * controlled. State changes go through `#set`, which refuses a destroyed window, and named actions
 * are also written to the shell's log. The window counts as destroyed once its page has closed,
 * not when `close` is called.
 */
import { EventEmitter } from 'node:events'
import type { BrowserWindowConstructorOptions } from 'electron'
import type { Bounds } from '../../../main-process/messages'
import type { Shell } from './shell'
import { SimulatedWebContents } from './web-contents'

export const WORK_AREA: Bounds = { x: 0, y: 0, width: 1440, height: 900 }

const centred = (width: number, height: number) => ({
  x: Math.round((WORK_AREA.width - width) / 2),
  y: Math.round((WORK_AREA.height - height) / 2),
})

export interface WindowState {
  bounds: Bounds
  visible: boolean
  maximized: boolean
  minimized: boolean
  alwaysOnTop: boolean
  clickThrough: boolean
  opacity: number
}

/** Electron's `BrowserWindow`, as far as the host uses it. */
export class SimulatedWindow extends EventEmitter {
  readonly options: BrowserWindowConstructorOptions
  readonly webContents: SimulatedWebContents
  readonly state: WindowState
  url = ''
  #shell: Shell
  /**
   * Where `unmaximize` returns to; brought up to date when the window is maximized.
   */
  #normalBounds: Bounds
  #maximizable: boolean
  #minimizable: boolean

  constructor(shell: Shell, options: BrowserWindowConstructorOptions) {
    super()
    const { width = 800, height = 600, x, y, show = true, alwaysOnTop = false } = options
    this.#shell = shell
    // A position counts only when both coordinates are given. Otherwise the window is centred: 800
    // by 600 in the 1440 by 900 work area starts at 320, 150.
    this.#normalBounds = { ...(x !== undefined && y !== undefined ? { x, y } : centred(width, height)), width, height }
    this.#maximizable = options.maximizable ?? true
    this.#minimizable = options.minimizable ?? true
    this.options = options
    this.state = {
      bounds: this.#normalBounds,
      visible: show,
      maximized: false,
      minimized: false,
      alwaysOnTop,
      clickThrough: false,
      opacity: 1,
    }
    this.webContents = new SimulatedWebContents(shell)
    // The contents store the new factor before they emit this, so the viewport is worked out from
    // the current zoom.
    this.webContents.on('zoom-changed', () => this.#fitViewport())
    this.webContents.on('destroyed', () => this.emit('closed'))
    this.#fitViewport()
  }

  async loadURL(url: string) {
    this.url = url
    this.#shell.log.push('load')
    // Lets the viewport size and other queued steps take effect before the page loads, so its
    // first layout already has the right size.
    await this.webContents.settled()
    const page = await this.webContents.page
    await page.goto(url)
    this.#shell.log.push('painted')
    // Emitted after "painted" is logged, so a host that shows its window in this event gets "show"
    // behind "painted" in the log.
    this.emit('ready-to-show')
  }

  isDestroyed = () => this.webContents.isDestroyed()
  isMaximized = () => this.state.maximized
  isMinimized = () => this.state.minimized
  getBounds = () => ({ ...this.state.bounds })
  getNormalBounds = () => ({ ...(this.state.maximized ? this.#normalBounds : this.state.bounds) })

  show = () => this.#change('show', { visible: true })
  focus = () => this.#change('focus', {})
  minimize = () => this.#change('minimize', { minimized: true })
  restore = () => this.#change('restore', { minimized: false })
  setAlwaysOnTop = (alwaysOnTop: boolean) => this.#set({ alwaysOnTop })
  setOpacity = (opacity: number) => this.#set({ opacity })
  setIgnoreMouseEvents = (clickThrough: boolean) => this.#set({ clickThrough })
  setPosition = (x: number, y: number) => this.setBounds({ x, y })
  setSize = (width: number, height: number) => this.setBounds({ width, height })
  center = () => this.setBounds(centred(this.state.bounds.width, this.state.bounds.height))
  setMaximizable = (maximizable: boolean) => (this.#maximizable = maximizable)
  isMinimizable = () => this.#minimizable
  setMinimizable = (minimizable: boolean) => (this.#minimizable = minimizable)

  close() {
    this.emit('close')
    // Runs the page's unload handlers, which may keep the window open. "closed" follows only if
    // the page really goes.
    this.webContents.enqueue((page) => page.close({ runBeforeUnload: true }))
  }

  /** The user drags the window to the top of the screen, where Windows maximises it if it may. */
  dragToTop() {
    // The flag limits the user's drag only; `maximize` called by the host works regardless.
    if (this.#maximizable) this.maximize()
  }

  maximize() {
    // Without this check a second call would save the full work area as the size to return to.
    if (!this.state.maximized) this.#normalBounds = this.state.bounds
    this.#change('maximize', { maximized: true })
    this.setBounds(WORK_AREA)
  }

  unmaximize() {
    this.#change('unmaximize', { maximized: false })
    this.setBounds(this.#normalBounds)
  }

  setBounds(change: Partial<Bounds>) {
    // Fractions are refused as in Electron, and so is a key present with the value undefined.
    // Callers have to round what they compute.
    if (!Object.values(change).every(Number.isInteger)) throw new TypeError('Error processing argument')
    const before = this.state.bounds
    // A new object rather than a change in place, because `#normalBounds` may still refer to the
    // old one.
    const bounds = { ...before, ...change }
    this.#set({ bounds })
    // Setting the same bounds again emits nothing, so a listener that puts back an unchanged
    // position does not loop.
    if (bounds.x !== before.x || bounds.y !== before.y) this.emit('move')
    if (bounds.width !== before.width || bounds.height !== before.height) {
      this.#fitViewport()
      this.emit('resize')
    }
  }

  #set(change: Partial<WindowState>) {
    if (this.isDestroyed()) throw new TypeError('Object has been destroyed')
    Object.assign(this.state, change)
  }

  #change(action: string, change: Partial<WindowState>) {
    // Comes first because it throws on a destroyed window, which keeps actions that never happened
    // out of the log.
    this.#set(change)
    this.#shell.log.push(action)
  }

  /** A zoomed page is laid out as if its window were that much smaller. */
  #fitViewport() {
    // At a zoom of 1.25 a window 800 wide gives a viewport of 640.
    const zoomed = (length: number) => Math.round(length / this.webContents.zoomFactor)
    const { width, height } = this.state.bounds
    const viewport = { width: zoomed(width), height: zoomed(height) }
    this.webContents.enqueue((page) => page.setViewportSize(viewport))
  }
}
