import { useLayoutEffect, useRef } from 'react'

function scrollerPadding(element: Element): number {
  for (let parent = element.parentElement; parent; parent = parent.parentElement) {
    const { overflowY, paddingTop } = getComputedStyle(parent)
    if (overflowY === 'auto' || overflowY === 'scroll') return parseFloat(paddingTop) || 0
  }
  return 0
}

/**
 * While the table reads its rows again, its area keeps its height: the few loading rows must not shorten the page and
 * so throw a reader who has scrolled down back up.
 *
 * A header sticks to the nearest box that can scroll, even if that box has nothing to scroll. So the table's area
 * is marked `data-fits` while it need not scroll, and the header then sticks to the page. While it does scroll,
 * it is a Tab stop, so that the keyboard can move it.
 */
export function useAreaOverflow(isLoading: boolean) {
  const areaRef = useRef<HTMLDivElement>(null)
  const loadedHeight = useRef(0)

  useLayoutEffect(() => {
    if (areaRef.current) areaRef.current.style.minHeight = isLoading ? `${loadedHeight.current}px` : ''
  }, [isLoading])

  useLayoutEffect(() => {
    const area = areaRef.current
    const table = area?.querySelector('table')
    if (!area || !table || typeof ResizeObserver === 'undefined') return

    let frame = 0
    const measure = () => {
      if (table.ariaBusy !== 'true') loadedHeight.current = area.offsetHeight
      const isWide = table.offsetWidth > area.clientWidth + 1
      area.toggleAttribute('data-wide', isWide)
      const fits = !isWide && table.offsetHeight <= area.clientHeight + 1
      area.toggleAttribute('data-fits', fits)
      // On the header itself: inherited from the area, it would have every cell styled again.
      table.tHead?.style.setProperty('--table-sticky-top', `${fits ? -scrollerPadding(area) : 0}px`)
      if (fits) area.removeAttribute('tabindex')
      else area.tabIndex = 0
    }
    // The marks can resize the area, which an observer must not do from its own callback.
    const observer = new ResizeObserver(() => {
      cancelAnimationFrame(frame)
      frame = requestAnimationFrame(measure)
    })
    observer.observe(area)
    observer.observe(table)
    return () => {
      observer.disconnect()
      cancelAnimationFrame(frame)
    }
  }, [])

  return areaRef
}
