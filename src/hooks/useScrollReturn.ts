import { useLayoutEffect, useRef } from 'react'
import { useLocation, useNavigationType } from 'react-router'
import { getStoredUser } from '@/store/session'

const MAX_WAIT_MS = 3000
const USER_ACTIONS = ['wheel', 'pointerdown', 'keydown']

/** How far down each entry of the history was left, and by whom: the next user of this window begins at the top. */
const places = new Map<string, number>()

/**
 * The browser remembers how far the window was scrolled, but here the element that `selector` names scrolls instead. A
 * new page begins at its top, and Back and Forward find a page as it was left.
 */
export function useScrollReturn(selector: string): void {
  const { key, pathname, hash } = useLocation()
  // A fragment names a place of its own.
  const isReturn = useNavigationType() === 'POP' && !hash
  const shownPath = useRef('')

  useLayoutEffect(() => {
    const area = document.querySelector(selector)
    if (!area) return

    // A tab or filter kept in the address makes a new entry, but no new page.
    if (pathname !== shownPath.current) area.scrollTop = 0
    shownPath.current = pathname

    const entry = [getStoredUser()?.id, selector, pathname, key].join(' ')
    const startedAt = performance.now()
    let goal = isReturn ? places.get(entry) : undefined
    let height = 0
    let top = 0
    let frame = 0

    const remember = () => void places.set(entry, goal ?? area.scrollTop)
    const letGo = () => {
      // The action that ends a return may already lead on to another page, so the place holds until the next one.
      if (goal === undefined) remember()
      goal = undefined
    }

    /** Parts that load late may also stand above the place, so reaching it once is not enough. */
    const follow = () => {
      if (goal === undefined) return
      if (area.scrollHeight !== height) {
        height = area.scrollHeight
        // Somebody may have taken the last of a list away meanwhile, which then comes back to its end.
        if (goal < height) area.scrollTop = goal
        top = area.scrollTop
      }
      if (goal > 0 && performance.now() - startedAt < MAX_WAIT_MS) {
        frame = requestAnimationFrame(follow)
      } else {
        letGo()
        remember()
      }
    }

    const handleScroll = () => {
      // Content that changes its height moves the page by itself. Any other move is meant, and ends the return.
      if (area.scrollTop !== top && area.scrollHeight === height) letGo()
      remember()
    }

    follow()
    remember()
    const listeners = new AbortController()
    const { signal } = listeners
    area.addEventListener('scroll', handleScroll, { signal })
    for (const action of USER_ACTIONS) window.addEventListener(action, letGo, { capture: true, passive: true, signal })
    return () => {
      cancelAnimationFrame(frame)
      listeners.abort()
    }
  }, [selector, pathname, key, isReturn])
}
