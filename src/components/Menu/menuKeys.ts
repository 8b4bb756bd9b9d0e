/*
 * Finds a menu's enabled items in DOM order and moves the focus among them.
 */
import type { KeyboardEvent } from 'react'

const TARGET_INDEX: Record<string, (current: number, count: number) => number> = {
  ArrowDown: (current, count) => (current + 1) % count,
  // Index -1 means the last item to `at`. Up from item 0, or with none focused, gives -1; from
  // item 2 it gives 1.
  ArrowUp: (current) => Math.max(current, 0) - 1,
  Home: () => 0,
  End: () => -1,
}

function enabledItems(menu: HTMLElement | null): HTMLElement[] {
  return [...(menu?.querySelectorAll<HTMLElement>('[role="menuitem"]:not(:disabled)') ?? [])]
}

export function focusFirstItem(menu: HTMLElement | null): void {
  enabledItems(menu)[0]?.focus({ preventScroll: true })
}

/** The arrow keys, Home and End of one menu level, wrapping around at the ends. */
export function moveItemFocus(event: KeyboardEvent<HTMLElement>): void {
  const targetIndex = TARGET_INDEX[event.key]
  const items = enabledItems(event.currentTarget)
  // Other keys return before `preventDefault` and keep their browser behaviour.
  if (!targetIndex || items.length === 0) return
  event.preventDefault()
  const current = items.findIndex((item) => item === document.activeElement)
  items.at(targetIndex(current, items.length))?.focus()
}
