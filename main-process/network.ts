import type { App, Session } from 'electron'
import { APP_ID } from './identity'

const MAX_TLS_VERSION = 'tls1.2'

/** Must run before the shell is ready: the network stack reads its switches once. */
export function applyStartupSwitches(app: App) {
  // A cached HTTP/3 hint would keep requests hanging after the server has stopped offering it.
  app.commandLine.appendSwitch('disable-quic')
  // A system-wide proxy would carry all traffic and stall the real-time channel; only a switch reliably overrides it.
  app.commandLine.appendSwitch('no-proxy-server')
}

/**
 * Must run before any window loads. A TLS 1.3 hello spans two packets, and on networks that throttle such handshakes
 * a connection takes 10 to 20 seconds to open; a TLS 1.2 hello fits in one.
 */
export function applyTlsCap(session: { defaultSession: Session }) {
  session.defaultSession.setSSLConfig({ maxVersion: MAX_TLS_VERSION })
}

/** Must run before any window loads. The host of the guides' videos wants a referrer, and a page from disk sends none. */
export function sendVideoReferrer({ defaultSession }: { defaultSession: Session }) {
  const filter = { urls: ['https://www.youtube-nocookie.com/embed/*'] }
  defaultSession.webRequest.onBeforeSendHeaders(filter, ({ requestHeaders }, send) => {
    send({ requestHeaders: { ...requestHeaders, Referer: `https://${APP_ID}/` } })
  })
}
