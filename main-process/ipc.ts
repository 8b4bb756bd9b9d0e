import { ipcMain, type BrowserWindow, type IpcMainEvent, type IpcMainInvokeEvent, type WebContents } from 'electron'
import { isAppPage } from './environment'
import type { HostEventChannel, HostEvents, InvokedChannel, InvokedMessages, SentChannel } from './messages'
import { PAYLOAD_SCHEMAS, type Payload } from './payloads'

/** Guides embed outside frames, and none of them may drive the host. */
function isFromAppPage({ senderFrame }: IpcMainEvent | IpcMainInvokeEvent) {
  return senderFrame !== null && senderFrame.parent === null && isAppPage(senderFrame.url)
}

/** Handles a sent message. One from a stranger, or with a malformed payload, is dropped. */
export function onMessage<C extends SentChannel>(
  channel: C,
  handler: (payload: Payload<C>, sender: WebContents) => void,
) {
  ipcMain.on(channel, (event, payload: unknown) => {
    if (!isFromAppPage(event)) return
    const parsed = PAYLOAD_SCHEMAS[channel].safeParse(payload)
    if (parsed.success) handler(parsed.data, event.sender)
  })
}

type Reply<C extends InvokedChannel> = InvokedMessages[C]['reply']

/** Answers an invoked message; what the handler throws rejects the page's promise. */
export function onInvoke<C extends InvokedChannel>(
  channel: C,
  handler: (payload: unknown) => Reply<C> | Promise<Reply<C>>,
) {
  ipcMain.handle(channel, (event, payload: unknown) => {
    if (!isFromAppPage(event)) throw new Error('Refused a message from outside the program')
    return handler(payload)
  })
}

export function sendToWindow<C extends HostEventChannel>(
  window: BrowserWindow | undefined,
  channel: C,
  ...payload: HostEvents[C] extends undefined ? [] : [HostEvents[C]]
) {
  // A closing window loses its page a moment before it counts as destroyed itself.
  if (!window || window.isDestroyed() || window.webContents.isDestroyed()) return
  window.webContents.send(channel, ...payload)
}
