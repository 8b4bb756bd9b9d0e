import { type RefObject, useEffect, useState } from 'react'

/** The element's content width; 0 until it is measured. */
export function useElementWidth(ref: RefObject<Element | null>): number {
  const [element, setElement] = useState<Element | null>(null)
  const [width, setWidth] = useState(0)

  // After every render, because the element may appear only once its data has loaded.
  // oxlint-disable-next-line react-hooks/exhaustive-deps
  useEffect(() => setElement(ref.current))

  useEffect(() => {
    if (!element) return undefined
    const observer = new ResizeObserver(([entry]) => entry && setWidth(entry.contentRect.width))
    observer.observe(element)
    return () => observer.disconnect()
  }, [element])

  return width
}
