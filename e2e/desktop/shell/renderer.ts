// The page's end of the simulated shell: what a sandboxed bridge script gets from `require('electron')`.

export type RendererMessage =
  | { kind: 'document'; url: string }
  | { kind: 'zoom'; factor: number }
  | { kind: 'send' | 'invoke'; channel: string; payload: unknown; url: string }
/**
 * A failure travels as text, and `invoke` turns it back into a thrown error on the page's side.
 */
export type InvokeResult = { value?: unknown; error?: string }

declare global {
  interface Window {
    shellPost: (message: RendererMessage) => Promise<InvokeResult | undefined>
    shellDeliver?: (channel: string, payload: unknown) => void
  }
}

/** Runs inside the page, so it may use nothing from this file's scope. */
function preload(runBridge: (require: (name: string) => unknown) => void) {
  // An init script also runs in subframes and on the blank starting page. Neither may get a bridge
  // or report a document to the host.
  if (window !== window.top || location.href === 'about:blank') return

  type Listener = (event: object, payload: unknown) => void
  const listeners = new Map<string, Listener[]>()
  const listenersOf = (channel: string) => listeners.get(channel) ?? []
  const post = (kind: 'send' | 'invoke', channel: string, payload: unknown) =>
    window.shellPost({ kind, channel, payload: structuredClone(payload), url: location.href })

  const electron = {
    contextBridge: { exposeInMainWorld: (name: string, api: object) => Reflect.set(window, name, Object.freeze(api)) },
    webFrame: { setZoomFactor: (factor: number) => void window.shellPost({ kind: 'zoom', factor }) },
    ipcRenderer: {
      send: (channel: string, payload: unknown) => void post('send', channel, payload),
      async invoke(channel: string, payload: unknown) {
        const result = await post('invoke', channel, payload)
        if (result?.error) throw new Error(`Error invoking remote method '${channel}': ${result.error}`)
        return result?.value
      },
      // Adding and removing put a new array in the map, so a listener that does either during a
      // delivery does not disturb the loop already running over the old one.
      on: (channel: string, listener: Listener) => listeners.set(channel, [...listenersOf(channel), listener]),
      removeListener(channel: string, listener: Listener) {
        const others = listenersOf(channel).filter((other) => other !== listener)
        listeners.set(channel, others)
      },
      removeAllListeners: (channel: string) => listeners.delete(channel),
    },
  }

  // Between Electron's windows these get lost at times, so here they always do.
  window.addEventListener('storage', (event) => event.stopImmediatePropagation(), true)

  window.shellDeliver = (channel, payload) => listenersOf(channel).forEach((listener) => listener({}, payload))
  // Posted before the bridge starts, so that the host is told of the new document ahead of any
  // message the bridge sends while loading.
  void window.shellPost({ kind: 'document', url: location.href })
  runBridge((name) => {
    if (name !== 'electron') throw new Error(`module not found: ${name}`)
    return electron
  })
}

/**
 * The function travels as source text, and the bridge code becomes the body of the callback whose
 * parameter is `require`. The line break after it keeps a closing line comment in that code from
 * swallowing the brackets.
 */
export const preloadScript = (bridgeCode: string) => `(${preload.toString()})((require) => {\n${bridgeCode}\n})`
