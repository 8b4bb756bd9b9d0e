import { useLayoutEffect, useState, type RefObject } from 'react'
import { useOverlayCursor } from '@/hooks/useOverlayCursor'
import { getAppScale } from '@/store/appScale'

/** Hover for click-through overlay windows, which get no mouse events, only the cursor position the host polls. */
export function useCursorOver(ref: RefObject<HTMLElement | null>): boolean {
  const cursor = useOverlayCursor()
  const [isOver, setOver] = useState(false)

  useLayoutEffect(() => {
    if (!cursor || !ref.current) return
    const { left, right, top, bottom } = ref.current.getBoundingClientRect()
    const scale = getAppScale()
    const x = cursor.x / scale
    const y = cursor.y / scale
    setOver(x >= left && x <= right && y >= top && y <= bottom)
  }, [cursor, ref])

  return Boolean(cursor) && isOver
}
