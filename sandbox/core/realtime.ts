import type { Server as HttpServer } from 'node:http'
import { ErrorCode, type ClientType, type SocketEvent } from '@tarnwick/common'
import { Server } from 'socket.io'
import { DESKTOP_ORIGIN, namesThisMachine } from './callers'
import type { Clan, Session } from './model'
import { partyOf } from './roster'

/** Who hears an event: one user, one party, those with a map page open, or else the whole clan. */
export interface Audience {
  clan: Clan
  userId?: number
  partyId?: number
  map?: boolean
}

export interface Connection {
  session: Session
  client: ClientType
  onMap: boolean
}

function hears({ session, onMap }: Connection, { clan, userId, partyId, map }: Audience): boolean {
  // Worked out at each push, so that a member who changed party needs no reconnection.
  return (
    session.clan === clan &&
    (userId === undefined || session.user.id === userId) &&
    (partyId === undefined || partyOf(clan, session.user.id)?.id === partyId) &&
    (!map || onMap)
  )
}

export function createRealtime(findSession: (token: string) => Session | undefined) {
  type Events = Record<string, (payload?: unknown) => void>
  let isReachable = true
  const io = new Server<Events, Events, Events, Connection>({
    path: '/api/ws',
    cors: { origin: DESKTOP_ORIGIN },
    allowRequest: ({ headers }, answer) => answer(null, isReachable && namesThisMachine(headers.host)),
  })
  const sockets = () => [...io.sockets.sockets.values()]
  const dropConnections = () => sockets().forEach((socket) => socket.conn.close())

  io.use((socket, next) => {
    const session = findSession(socket.handshake.auth.token)
    if (!session) return next(new Error(ErrorCode.JWT_TOKEN_INVALID))
    socket.data = { session, client: socket.handshake.auth.client, onMap: false }
    socket.on('join-map', () => (socket.data.onMap = true))
    socket.on('leave-map', () => (socket.data.onMap = false))
    next()
  })

  return {
    attach: (server: HttpServer) => io.attach(server),
    connections: (): Connection[] => sockets().map((socket) => socket.data),
    push(audience: Audience, event: SocketEvent, payload: unknown = {}) {
      for (const socket of sockets()) if (hears(socket.data, audience)) socket.emit(event, payload)
    },
    /** Cuts every connection as a network failure would, so that clients try to come back. */
    dropConnections,
    /** Drops them too, and lets nobody back in until the returned function is called. */
    refuseConnections() {
      isReachable = false
      dropConnections()
      return () => void (isReachable = true)
    },
    reset() {
      isReachable = true
      io.disconnectSockets(true)
    },
    close: () => io.close(),
  }
}

export type Realtime = ReturnType<typeof createRealtime>
