import type { BrowserContext } from '@playwright/test'
import type { Sandbox } from '../../sandbox/server'

/** Begins in all of the browser's windows, and gives the function that ends it. */
export type Outage = (context: BrowserContext, sandbox: Sandbox) => Promise<() => Promise<void>>

async function announce(context: BrowserContext, event: 'online' | 'offline' | 'focus') {
  const frames = context.pages().flatMap((page) => page.frames())
  await Promise.all(frames.map((frame) => frame.evaluate((type) => void dispatchEvent(new Event(type)), event)))
}

/** Nothing tells a page that the server is well again: it finds out when the player comes back from the game. */
export const failingReads: Outage = async (context, sandbox) => {
  const end = sandbox.failNext(({ method, path }) => method === 'GET' && path !== '/users/me', { times: Infinity })
  return async () => {
    end()
    await announce(context, 'focus')
  }
}

/** The pages' code still arrives, as it would from the cache after the idle prefetch. */
export const networkCut: Outage = async (context, sandbox) => {
  await context.route('**/api/**', (route) => route.abort('internetdisconnected'))
  const acceptConnections = sandbox.refuseConnections()
  await announce(context, 'offline')
  return async () => {
    acceptConnections()
    await context.unroute('**/api/**')
    await announce(context, 'online')
  }
}
