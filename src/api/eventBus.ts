import type { ClanSkillType, SocketEvent } from '@tarnwick/common'
import type { MumbleBotState } from './records/mumble'
import type { Notification } from './records/notification'

type NoPayload = Record<string, never>

/** What each of the server's events carries. */
export interface BusPayloads {
  [SocketEvent.USE_SKILL]: { type?: ClanSkillType }
  [SocketEvent.MAKE_SCREENSHOT]: NoPayload
  [SocketEvent.ROLE_CHANGED]: unknown
  [SocketEvent.NEW_NOTIFICATION]: Notification
  [SocketEvent.MAP_SPOTS_CHANGED]: NoPayload
  [SocketEvent.MUMBLE_STATE]: MumbleBotState
}

export type BusEvent = keyof BusPayloads
export type BusHandler<Name extends BusEvent> = (payload: BusPayloads[Name]) => void

const eventListeners: { [Name in BusEvent]?: Set<BusHandler<Name>> } = {}

/** Pages listen here rather than on the connection, so their subscriptions outlive it. */
export const eventBus = {
  subscribe<Name extends BusEvent>(event: Name, handler: BusHandler<Name>): () => void {
    const listeners: { [N in Name]?: Set<BusHandler<N>> } = eventListeners
    const handlers = (listeners[event] ??= new Set<BusHandler<Name>>())
    handlers.add(handler)
    return () => {
      handlers.delete(handler)
    }
  },

  emit<Name extends BusEvent>(event: Name, payload: BusPayloads[Name]): void {
    // A copy, since a handler that subscribes anew would be reached again.
    for (const handler of Array.from(eventListeners[event] ?? [])) handler(payload)
  },
}
