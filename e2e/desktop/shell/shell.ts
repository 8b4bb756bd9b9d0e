/*
 * Runs the host's code in this process against simulated Electron modules and records its effects
 * in plain lists. `start` compiles the host with replaced globals, and the host then registers its
 * message handlers and opens windows through the objects built here. Messages from a page come in
 * through `dispatch`, which finds the handler and returns its result. Windows and their contents
 * write to the same log, so one list shows the order of events across all of them. `stop` ends the
 * run and silences what arrives late.
 */
import { EventEmitter } from 'node:events'
import { createRequire } from 'node:module'
import { compileFunction } from 'node:vm'
import type { BrowserContext } from '@playwright/test'
import type { BrowserWindowConstructorOptions, MessageBoxOptions } from 'electron'
import { HostClock } from './clock'
import { GlobalShortcuts } from './global-shortcuts'
import type { InvokeResult } from './renderer'
import type { SimulatedWebContents } from './web-contents'
import { SimulatedWindow, WORK_AREA } from './window'

export interface ShellSetup {
  context: BrowserContext
  hostCode: string
  bridgeCode: string
  /** Where the host believes it is installed. */
  hostDir: string
  userDataDir: string
  platform?: NodeJS.Platform
  anotherInstanceRuns?: boolean
}

/**
 * A null `senderFrame` is allowed by the type, as is a frame with a parent, so that a handler can
 * be given senders other than a page's top frame.
 */
interface IpcEvent {
  sender: SimulatedWebContents
  senderFrame: { url: string; parent: object | null } | null
}
type PermissionCheck = (contents: null, permission: string) => boolean
type PermissionRequest = (contents: null, permission: string, callback: (granted: boolean) => void) => void
type IpcHandler = (event: IpcEvent, payload: unknown) => unknown

/** One run of the real host over stand-ins for `electron` and `electron-updater`, with a record of what it did. */
export class Shell {
  readonly context: BrowserContext
  readonly bridgeCode: string
  readonly app = new EventEmitter()
  readonly updater = new EventEmitter()
  readonly clock = new HostClock()
  readonly shortcuts = new GlobalShortcuts()

  /** Calls whose order matters, such as "switch disable-quic", "show" or "quit". */
  readonly log: string[] = []
  readonly received: { channel: string; payload: unknown }[] = []
  readonly notifications: { title: string; body: string }[] = []
  readonly openedLinks: string[] = []
  readonly downloads: string[] = []
  readonly dialogs: string[] = []
  readonly warnings: string[] = []
  /** Electron's two questions about a permission that a page or a frame uses. Without a handler it grants both. */
  readonly permissionRules = { check: (_permission: string) => true, request: (_permission: string) => true }
  /** What would have crashed the host. */
  readonly failures: unknown[] = []

  /**
   * Starts outside the only display, whose corner is at 0, 0, so the pointer is over no window
   * until a test moves it.
   */
  cursor = { x: -1, y: -1 }
  /** Protocols that no program on the machine handles, such as "tg:". */
  unhandledProtocols: string[] = []
  /** The button that the user presses in a message box; without one the box is cancelled. */
  dialogAnswer?: string

  #setup: ShellSetup
  #windows: SimulatedWindow[] = []
  /**
   * Keyed by kind and channel together, such as "invoke some-channel", so `on` and `handle` may
   * use the same channel name without clashing. A second registration under one key replaces the
   * first.
   */
  #handlers = new Map<string, IpcHandler>()
  #stopped = false

  constructor(setup: ShellSetup) {
    this.#setup = setup
    this.context = setup.context
    this.bridgeCode = setup.bridgeCode
  }

  /**
   * Destroyed windows stay in the private list and are filtered out on each read. The result is a
   * new array, which makes it fine to close windows while looping over it.
   */
  get windows() {
    return this.#windows.filter((window) => !window.isDestroyed())
  }

  async start() {
    const ready = Promise.withResolvers<void>()
    const modules: Record<string, unknown> = {
      electron: this.#electron(ready.promise),
      'electron-updater': { autoUpdater: this.#autoUpdater() },
    }
    const requireBuiltIn = createRequire(import.meta.url)
    const scope = {
      // The two simulated modules take precedence; any other name is resolved by Node from this
      // module's location.
      require: (name: string): unknown => modules[name] ?? requireBuiltIn(name),
      __dirname: this.#setup.hostDir,
      process: { platform: this.#setup.platform ?? process.platform },
      console: { warn: (...parts: string[]) => this.warnings.push(parts.join(' ')) },
      ...this.clock.globals,
    }
    // The scope's names become the parameters of the compiled function and shadow the real
    // globals, so a bare `setTimeout` in the host uses the test clock. Keys and values of one
    // object come in the same order, which pairs each name with its value.
    compileFunction(this.#setup.hostCode, Object.keys(scope), { filename: 'host.cjs' })(...Object.values(scope))
    // Logged before the promise resolves, so whatever the host does synchronously while loading
    // stands ahead of "ready", and its work after `whenReady` stands behind.
    this.log.push('ready')
    ready.resolve()
    // Reactions that the host attached to this promise while loading were queued earlier, so they
    // begin before `start` returns. Work they await themselves may still be going on.
    await ready.promise
  }

  /**
   * Pages can still post while they are being closed. With the handlers gone such messages do
   * nothing, and failures from work already under way are no longer recorded.
   */
  stop() {
    this.#stopped = true
    this.clock.pause()
    this.#handlers.clear()
  }

  fail(error: unknown) {
    if (!this.#stopped) this.failures.push(error)
  }

  async dispatch(kind: 'send' | 'invoke', channel: string, event: IpcEvent, payload?: unknown): Promise<InvokeResult> {
    // Recorded before the handler is looked up, so a message that nobody handles, or whose handler
    // throws, still appears.
    this.received.push({ channel, payload })
    try {
      const value = await this.#handlers.get(`${kind} ${channel}`)?.(event, payload)
      // Cloned as on the way between processes: the page gets a copy, and a value that cannot be
      // cloned, such as a function, ends up as an error result.
      return kind === 'invoke' ? { value: structuredClone(value) } : {}
    } catch (error) {
      // The caller of an invoke receives its error, but nobody waits for a sent message, so only
      // there does the failure count against the host.
      if (kind === 'send') this.fail(error)
      return { error: String(error) }
    }
  }

  #note(entry: string) {
    this.log.push(entry)
  }

  #createWindow(options: BrowserWindowConstructorOptions) {
    const window = new SimulatedWindow(this, options)
    this.#windows.push(window)
    this.#note('window')
    window.on('closed', () => {
      // After the host's own listeners, which may open another window.
      queueMicrotask(() => this.windows.length === 0 && this.app.emit('window-all-closed'))
    })
    // Announced before the window is returned, so the host's general listeners are attached before
    // the host can load anything into it.
    this.app.emit('web-contents-created', {}, window.webContents)
    return window
  }

  #autoUpdater() {
    return Object.assign(this.updater, {
      checkForUpdatesAndNotify: async () => this.#note('check for updates'),
      quitAndInstall: (silent: boolean, restart: boolean) => {
        this.#note(`install silent=${silent} restart=${restart}`)
        // Closing only asks the pages to go. A page whose unload handler objects can keep its
        // window open although the install is already logged.
        this.windows.forEach((window) => window.close())
      },
    })
  }

  #electron(ready: Promise<void>) {
    const { notifications } = this
    const createWindow = this.#createWindow.bind(this)
    // A function declaration, because arrow functions cannot be called with `new`. The object it
    // returns takes the place of the instance that `new` would create.
    function BrowserWindow(options: BrowserWindowConstructorOptions) {
      return createWindow(options)
    }
    function Notification({ title, body }: { title: string; body: string }) {
      return { show: () => notifications.push({ title, body }) }
    }

    return {
      app: Object.assign(this.app, {
        isPackaged: true,
        commandLine: { appendSwitch: (name: string) => this.#note(`switch ${name}`) },
        requestSingleInstanceLock: () => !this.#setup.anotherInstanceRuns,
        whenReady: () => ready,
        getName: () => 'Tarnwick',
        getLocale: () => 'en-US',
        getPath: () => this.#setup.userDataDir,
        // An empty name means that no program handles the protocol. With "tg:" in the list, any
        // tg: link gives an empty string and an https: link gives a name.
        getApplicationNameForProtocol: (url: string) =>
          this.unhandledProtocols.includes(new URL(url).protocol) ? '' : 'A program',
        setAppUserModelId: (id: string) => this.#note(`identity ${id}`),
        exit: (code: number) => this.#note(`exit ${code}`),
        quit: () => this.#note('quit'),
      }),
      BrowserWindow: Object.assign(BrowserWindow, {
        getAllWindows: () => this.windows,
        fromWebContents: (contents: unknown) => this.windows.find((window) => window.webContents === contents) ?? null,
      }),
      Notification,
      Menu: { buildFromTemplate: () => ({}), setApplicationMenu: () => {} },
      dialog: {
        showMessageBox: async (
          { webContents }: SimulatedWindow,
          { message, buttons = [], cancelId }: MessageBoxOptions,
        ) => {
          // Nobody is fast enough to answer before the page has taken in that it stays.
          webContents.enqueue((page) => page.evaluate(() => {}))
          // Waits for the whole queue, including the round trip just added, before the answer is
          // worked out.
          await webContents.settled()
          this.dialogs.push(message)
          // The answer is the button's position: with the buttons "Install" and "Later", the
          // answer "Later" gives 1. A label that is not among the buttons gives -1.
          return { response: this.dialogAnswer ? buttons.indexOf(this.dialogAnswer) : cancelId }
        },
      },
      globalShortcut: this.shortcuts,
      ipcMain: {
        on: (channel: string, handler: IpcHandler) => this.#handlers.set(`send ${channel}`, handler),
        handle: (channel: string, handler: IpcHandler) => this.#handlers.set(`invoke ${channel}`, handler),
      },
      screen: {
        getPrimaryDisplay: () => ({ workAreaSize: WORK_AREA }),
        getAllDisplays: () => [{ bounds: WORK_AREA }],
        // Read at the time of the call, so a test may replace the cursor object at any moment.
        getCursorScreenPoint: () => this.cursor,
      },
      session: {
        defaultSession: {
          webRequest: { onBeforeSendHeaders: () => {} },
          setSSLConfig: (config: { maxVersion: string }) => this.#note(`cap ${config.maxVersion}`),
          setPermissionCheckHandler: (handler: PermissionCheck) => {
            this.permissionRules.check = (permission) => handler(null, permission)
          },
          setPermissionRequestHandler: (handler: PermissionRequest) => {
            this.permissionRules.request = (permission) => {
              // Only an answer given before the handler returns is counted; until then the
              // permission is taken as refused.
              let granted = false
              handler(null, permission, (answer) => (granted = answer))
              return granted
            }
          },
        },
      },
      shell: {
        openExternal: async (url: string) => {
          const { protocol } = new URL(url)
          // Without Telegram, Windows does not refuse but opens its store.
          if (protocol !== 'tg:' && this.unhandledProtocols.includes(protocol)) throw new Error('Failed to open')
          this.openedLinks.push(url)
        },
      },
    }
  }
}
