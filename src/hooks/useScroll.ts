import { createContext, use } from 'react'

interface ScrollState {
  noScroll: boolean
  setNoScroll: (noScroll: boolean) => void
}

export const ScrollContext = createContext<ScrollState | undefined>(undefined)

/** Lets a page that must fit its window stop the page from scrolling. */
export function useScroll(): ScrollState {
  const state = use(ScrollContext)
  if (!state) throw new Error('useScroll must be used within a ScrollProvider')
  return state
}
