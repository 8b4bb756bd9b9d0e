import type { Point } from '@host/messages'
import { useEffect, useState } from 'react'
import { desktopBridge } from '@/store/desktopBridge'

/**
 * The cursor in window pixels (divide by `getAppScale` for page pixels), or null while it is outside and in a
 * browser. A click-through overlay gets no mouse events, so the host reports the position instead.
 */
export function useOverlayCursor(): Point | null {
  const [cursor, setCursor] = useState<Point | null>(null)

  useEffect(
    () =>
      desktopBridge.on('overlay-cursor-poll', (next) => {
        // Reports keep coming while the cursor rests.
        setCursor((last) => (last?.x === next?.x && last?.y === next?.y ? last : next))
      }),
    [],
  )

  return cursor
}
