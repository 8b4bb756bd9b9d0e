import { useLayoutEffect, useRef } from 'react'

/**
 * For a page that shows either a list or one item of it, as on a phone. The item is read from the page's top, however
 * far down the list it was chosen, and the list comes back where it was left.
 */
export function useDetailInFront(isDetailInFront: boolean): void {
  const listScroll = useRef(0)

  useLayoutEffect(() => {
    const page = document.querySelector('main')
    if (!page) return
    page.scrollTop = isDetailInFront ? 0 : listScroll.current
    if (isDetailInFront) return
    const remember = () => (listScroll.current = page.scrollTop)
    page.addEventListener('scroll', remember, { passive: true })
    return () => page.removeEventListener('scroll', remember)
  }, [isDetailInFront])
}
