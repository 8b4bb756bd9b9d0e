/*
 * Keeps a handler subscribed while the component is mounted; an inline handler is subscribed anew
 * after every render.
 */
import { useEffect } from 'react'
import { type BusEvent, type BusHandler, eventBus } from '@/api/eventBus'

export function useBusEvent<Name extends BusEvent>(event: Name, handler: BusHandler<Name>): void {
  useEffect(() => eventBus.subscribe(event, handler), [event, handler])
}
