import { useEffect, useState, type RefObject } from 'react'

/** Long enough for the panel to have slid in. */
const SCROLL_DELAY_MS = 300
const HIGHLIGHT_END_MS = 3000

/** Brings an attribute's card into view, and gives its id for as long as it should glow. */
export function useAttributeHighlight(listRef: RefObject<HTMLElement | null>, attributeId: number | undefined) {
  const [highlightedId, setHighlightedId] = useState<number>()

  useEffect(() => {
    if (attributeId === undefined) return
    const start = setTimeout(() => {
      setHighlightedId(attributeId)
      listRef.current
        ?.querySelector(`[data-attribute-id="${attributeId}"]`)
        ?.scrollIntoView({ behavior: 'smooth', block: 'center' })
    }, SCROLL_DELAY_MS)
    const end = setTimeout(() => setHighlightedId(undefined), HIGHLIGHT_END_MS)
    return () => {
      clearTimeout(start)
      clearTimeout(end)
      setHighlightedId(undefined)
    }
  }, [listRef, attributeId])

  return highlightedId
}
