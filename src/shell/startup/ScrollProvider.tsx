/*
 * Shares a `noScroll` flag through context and keeps a class on the body while it is set; the
 * effect's cleanup removes the class, also when the provider unmounts.
 */
import { useEffect, useMemo, useState, type ReactNode } from 'react'
import { ScrollContext } from '@/hooks/useScroll'

const NO_SCROLL_CLASS = 'no-scroll'

export function ScrollProvider({ children }: { children: ReactNode }) {
  const [noScroll, setNoScroll] = useState(false)
  const state = useMemo(() => ({ noScroll, setNoScroll }), [noScroll])

  useEffect(() => {
    if (!noScroll) return
    document.body.classList.add(NO_SCROLL_CLASS)
    return () => document.body.classList.remove(NO_SCROLL_CLASS)
  }, [noScroll])

  return <ScrollContext value={state}>{children}</ScrollContext>
}
