import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { getRequestListener } from '@hono/node-server'
import type { SocketEvent } from '@tarnwick/common'
import { createApp } from './app'
import { cycle } from './core/collections'
import type { Session } from './core/model'
import { createRealtime, type Audience } from './core/realtime'
import { signedInUser } from './core/roster'
import { createTraffic } from './core/traffic'
import { World } from './core/world'

interface SandboxOptions {
  /** A free one when left out. */
  port?: number
  /** The built web pages, served with a history fallback. */
  pagesDir?: string
  onProblem?: (problem: string) => void
}

/** Starts the in-memory stand-in for the server, on loopback, and gives the controls that tests drive it with. */
export async function startSandbox({ port = 0, pagesDir, onProblem = console.warn }: SandboxOptions = {}) {
  const realtime = createRealtime((token): Session | undefined => world.findSession(token))
  const traffic = createTraffic()
  let world: World = new World(realtime)

  const app = createApp({ world: () => world, traffic: traffic.middleware, pagesDir, onProblem })
  const server = createServer(getRequestListener(app.fetch, { overrideGlobalObjects: false }))
  // A browser may reuse a connection just as the server times it out, and would then see a failed request.
  server.keepAliveTimeout = 0
  realtime.attach(server)
  await once(server.listen(port, '127.0.0.1'), 'listening')

  function account(login: string) {
    const owner = world.findAccount(login)
    if (!owner) throw new Error(`The sandbox has no account "${login}"`)
    return owner
  }

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    ...traffic.controls,
    get world() {
      return world
    },
    /** The demo clan, which all accounts but two belong to. */
    get clan() {
      return cycle(world.clans, 0)
    },
    user: (login: string) => account(login).user,
    /** What a completed sign-in would answer. */
    signIn: (login: string, viewAs?: Session['viewAs']) =>
      signedInUser(world.openSession({ ...account(login), viewAs })),
    expireTokens(login: string) {
      for (const session of world.sessions.values()) if (session.user.login === login) session.expired = true
    },
    /** Pushes a real-time event, to the whole demo clan unless told otherwise. */
    push(event: SocketEvent, payload?: unknown, audience?: Partial<Audience>) {
      realtime.push({ clan: cycle(world.clans, 0), ...audience }, event, payload)
    },
    connections: realtime.connections,
    dropConnections: realtime.dropConnections,
    refuseConnections: realtime.refuseConnections,
    reset() {
      realtime.reset()
      traffic.reset()
      world = new World(realtime)
    },
    async close() {
      const closed = realtime.close()
      server.closeAllConnections()
      await closed
    },
  }
}

export type Sandbox = Awaited<ReturnType<typeof startSandbox>>
