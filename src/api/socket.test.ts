/*
 * Runs the socket client against a real Socket.IO server on a local port. `setUp` starts the
 * server, loads the client afresh and records what each connection sends, in the order the
 * connections arrive. The tests then drop or replace a connection and check both the server's
 * record and the event bus.
 */
import { createServer } from 'node:http'
import { Server, type Socket } from 'socket.io'
import { expect, onTestFinished, test, vi } from 'vitest'
import { i18n } from '@/locales/i18n'
import { listen } from '@/testing/listen'

const t = i18n.getFixedT('en')
/**
 * The first reconnect waits about 1000 ms, which the default limit of `waitUntil` would not
 * outlast.
 */
const until = (condition: () => unknown) => vi.waitUntil(condition, 20_000)

/** A server with these transports, and a fresh client that points at it. */
async function setUp(transports: ('websocket' | 'polling')[]) {
  const http = createServer()
  const server = new Server(http, { path: '/api/ws', transports, cors: { origin: '*' } })
  const peers: { socket: Socket; heard: string[] }[] = []
  server.on('connection', (socket) => {
    const heard: string[] = []
    // `onAny` hears incoming events only, so `heard` lists what the client sent, in order.
    socket.onAny((event: string) => heard.push(event))
    peers.push({ socket, heard })
  })

  // The address is stubbed and the modules reset before the import, so modules that read it while
  // loading get this server's, and the socket starts with no connection and a closed map. Both
  // imports follow the same reset, so the test subscribes to the very bus the socket publishes on.
  vi.stubEnv('VITE_API_BASE_URL', await listen(http))
  vi.resetModules()
  const client = { ...(await import('./socket')), ...(await import('./eventBus')) }
  const log = vi.spyOn(console, 'info').mockImplementation(() => {})

  onTestFinished(() => {
    // The client goes first, or it would try to reconnect to the closing server.
    client.disconnectSocket()
    void server.close()
    http.closeAllConnections()
    vi.unstubAllGlobals()
    log.mockRestore()
  })
  return { ...client, peers }
}

test.each(['websocket', 'polling'] as const)('over %s, a dropped connection rejoins the map', async (transport) => {
  const { connectSocket, eventBus, joinMapRoom, leaveMapRoom, peers } = await setUp([transport])
  const onSpotsChanged = vi.fn<() => void>()
  eventBus.subscribe('MAP_SPOTS_CHANGED', onSpotsChanged)

  // With no connection yet this only records that the map is open; the connect handler sends the
  // join.
  joinMapRoom()
  connectSocket('abc', t)
  await until(() => peers[0]?.heard.length)
  expect(peers[0]?.socket.handshake.auth).toEqual({ token: 'abc', client: 'web' })
  // The server has emitted nothing: this one call comes from the client's own connect handler.
  expect(onSpotsChanged).toHaveBeenCalledTimes(1)

  // Closes the transport beneath the socket. After a `disconnect()` by the server the client would
  // not reconnect by itself.
  peers[0]?.socket.conn.close()
  await until(() => peers[1]?.heard.length)
  leaveMapRoom()
  await until(() => peers[1]?.heard.includes('leave-map'))
  expect(peers[1]?.heard).toEqual(['join-map', 'leave-map'])
  // One reload for each of the two connections; leaving adds none.
  expect(onSpotsChanged).toHaveBeenCalledTimes(2)
})

test('a new connection replaces the old, and a named skill raises a system notification', async () => {
  const { connectSocket, eventBus, peers } = await setUp(['websocket'])
  const sendNotification = vi.fn<() => void>()
  const onUseSkill = vi.fn<() => void>()
  // With this bridge present the client counts as the desktop app, as the handshake below shows.
  vi.stubGlobal('hostBridge', { sendNotification })
  eventBus.subscribe('USE_SKILL', onUseSkill)

  connectSocket('first', t)
  await until(() => peers[0])
  connectSocket('second', t)
  await until(() => peers[0]?.socket.disconnected && peers[1])
  expect(peers[1]?.socket.handshake.auth).toEqual({ token: 'second', client: 'desktop' })

  peers[1]?.socket.emit('USE_SKILL', {})
  peers[1]?.socket.emit('USE_SKILL', { type: 'MASS_CLEANSE' })
  // Waiting for the notification is enough: events arrive in order, and each reaches the bus
  // before its notification is sent.
  await until(() => sendNotification.mock.calls.length)
  expect(onUseSkill.mock.calls).toEqual([[{}], [{ type: 'MASS_CLEANSE' }]])
  // Two events but one notification, since the first names no skill.
  expect(sendNotification.mock.calls).toEqual([
    [{ title: 'Mass Cleanse requested', body: 'The CC leader asks your party to use Mass Cleanse' }],
  ])
})
