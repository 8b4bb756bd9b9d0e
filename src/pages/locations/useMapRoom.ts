import { SocketEvent } from '@tarnwick/common'
import { useEffect } from 'react'
import { joinMapRoom, leaveMapRoom } from '@/api/socket'
import { useBusEvent } from '@/hooks/useBusEvent'

/** Calls back whenever spots or claims change anywhere, and after a reconnect, when changes may have been missed. */
export function useMapRoom(onSpotsChanged: () => void): void {
  useEffect(() => {
    joinMapRoom()
    return leaveMapRoom
  }, [])
  useBusEvent(SocketEvent.MAP_SPOTS_CHANGED, onSpotsChanged)
}
