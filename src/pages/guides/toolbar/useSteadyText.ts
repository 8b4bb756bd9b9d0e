import type { Editor } from '@tiptap/react'
import { useLayoutEffect, useRef } from 'react'

/**
 * The rows for a table or a picture come and go above the text. Scrolled along, the text stays under the pointer: else
 * the second press of a double-click lands on another line. Returns the ref for the toolbar; the text's scrolling area
 * must follow it, and leave `--toolbar-growth` of room to scroll.
 */
export function useSteadyText({ view, state }: Editor) {
  const toolbarRef = useRef<HTMLDivElement>(null)
  const lastGrowth = useRef(0)

  useLayoutEffect(() => {
    const toolbar = toolbarRef.current
    const firstRow = toolbar?.firstElementChild
    const scroller = toolbar?.nextElementSibling
    if (!toolbar || !(firstRow instanceof HTMLElement) || !(scroller instanceof HTMLElement)) return
    const growth = toolbar.offsetHeight - firstRow.offsetHeight
    const change = growth - lastGrowth.current
    if (change === 0) return
    lastGrowth.current = growth

    scroller.style.setProperty('--toolbar-growth', `${growth}px`)
    // An area that grows while scrolled to its end has moved the text by itself.
    const isAtEnd = scroller.scrollTop + scroller.clientHeight >= scroller.scrollHeight - 1
    if (change > 0 || !isAtEnd) scroller.scrollTop += change
    // Pressed near the top, the selected line itself would now be covered.
    const covered = toolbar.getBoundingClientRect().bottom - view.coordsAtPos(state.selection.from).top
    if (covered > 0) scroller.scrollTop -= covered + 8
  })

  return toolbarRef
}
