/*
 * Keeps the page's Socket.IO connection and passes the server's events on to the event bus, where
 * the rest of the app listens. `connectSocket` replaces any earlier connection, then attaches the
 * handlers. Whether the map is open is remembered apart from the connection, so each connect can
 * join its room again.
 */
import { ClientType, SocketEvent } from '@tarnwick/common'
import type { TFunction } from 'i18next'
import { io, type Socket } from 'socket.io-client'
import { desktopBridge, isDesktopApp } from '@/store/desktopBridge'
import { isSystemAdmin } from '@/store/session'
import { API_BASE_URL } from '@/utils/config'
import { lowerCase } from '@/utils/text'
import { type BusPayloads, eventBus } from './eventBus'

let connection: Socket | undefined
/**
 * Outlives the connection: `disconnectSocket` leaves it alone, so a replacement connection joins
 * the map too.
 */
let isMapOpen = false

/** Opens the page's one connection. `t` must follow the interface's language, as `i18n.t` does. */
export function connectSocket(token: string | undefined, t: TFunction): void {
  // Returns before the disconnect, so a call without a token leaves an existing connection
  // running.
  if (!token || isSystemAdmin()) return
  disconnectSocket()

  // The waits double from 1000 ms, roughly 1, 2, 4, 8 and 16 seconds with some random spread;
  // after the fifth failure the client gives up until `connectSocket` is called again.
  connection = io(API_BASE_URL, {
    path: '/api/ws',
    auth: { token, client: isDesktopApp() ? ClientType.DESKTOP : ClientType.WEB },
    transports: ['websocket', 'polling'],
    // Without this, polling is never tried where websockets are refused.
    tryAllTransports: true,
    forceNew: true,
    reconnectionAttempts: 5,
    reconnectionDelay: 1000,
    reconnectionDelayMax: 16_000,
  })
  watchConnection(connection)
  republishEvents(connection, t)
}

export function disconnectSocket(): void {
  // Listeners go first, so nothing from the old connection reaches the bus during or after the
  // disconnect.
  connection?.removeAllListeners()
  connection?.disconnect()
  connection = undefined
}

export function joinMapRoom(): void {
  isMapOpen = true
  // Socket.IO would hold back an emit made while offline and send it on connecting, on top of the
  // join from the connect handler.
  if (connection?.connected) connection.emit('join-map')
}

export function leaveMapRoom(): void {
  isMapOpen = false
  if (connection?.connected) connection.emit('leave-map')
}

function watchConnection(socket: Socket): void {
  // Runs on the first connection and after every reconnect; the server does not carry room
  // membership over to a new connection.
  socket.on('connect', () => {
    console.info('Socket connected')
    if (!isMapOpen) return
    socket.emit('join-map')
    // The map pages reload what they may have missed.
    eventBus.emit(SocketEvent.MAP_SPOTS_CHANGED, {})
  })
  socket.on('connect_error', (error) => console.error('Connection Error:', error))
  // Retries are reported by the manager, `socket.io`, not by the socket itself.
  socket.io.on('reconnect_attempt', (attempt) => console.info(`Attempt ${attempt} to connect socket...`))
  socket.io.on('reconnect', () => console.info('Socket reconnected'))
  socket.io.on('reconnect_failed', () => console.error('Socket connection failed after maximum retry attempts'))
}

function republishEvents(socket: Socket, t: TFunction): void {
  for (const event of [SocketEvent.ROLE_CHANGED, SocketEvent.NEW_NOTIFICATION, SocketEvent.MUMBLE_STATE]) {
    socket.on(event, (payload: BusPayloads[typeof event]) => eventBus.emit(event, payload))
  }
  // Whatever payload these two bring is dropped; subscribers get an empty object.
  for (const event of [SocketEvent.MAKE_SCREENSHOT, SocketEvent.MAP_SPOTS_CHANGED]) {
    socket.on(event, () => eventBus.emit(event, {}))
  }
  socket.on(SocketEvent.USE_SKILL, (payload?: BusPayloads['USE_SKILL'] | null) => {
    // A missing or null payload becomes `{}`, so subscribers need no null check. They are told
    // even when no skill is named.
    eventBus.emit(SocketEvent.USE_SKILL, payload ?? {})
    if (!payload?.type) return
    // Translated on arrival, in the language of that moment: MASS_CLEANSE gives the English title
    // "Mass Cleanse requested".
    const skill = t(`common.clan_skills.${lowerCase(payload.type)}`)
    desktopBridge.sendNotification({
      title: t('clan_event_division_page.use_skill.modal.header', { skill }),
      body: t('clan_event_division_page.use_skill.modal.description', { skill }),
    })
  })
}
